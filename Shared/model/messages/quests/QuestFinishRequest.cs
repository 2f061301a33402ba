/*
 * Asks to finish the quest given by its description; QuestFinishedAnswer replies.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.quests;

public partial class QuestFinishRequest : Message
{
    public override int Type => MessageTypes.FINISH_QUEST_REQUEST;

    [Text(TextKind.Id)] public QuestDescription QuestDescription { get; set; }
}
