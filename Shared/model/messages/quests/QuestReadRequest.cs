/*
 * Asks to mark a quest as read; QuestReadAnswer replies.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.quests;

public partial class QuestReadRequest : Message
{
    /// <summary>
    /// Leaves QuestDescription unset, so it must be assigned before the request names a quest.
    /// </summary>
    public QuestReadRequest()
    {
    }

    public QuestReadRequest(QuestDescription questDescription)
    {
        QuestDescription = questDescription;
    }

    public override int Type => MessageTypes.READ_QUEST_REQUEST;

    [Text(TextKind.Id)] public QuestDescription QuestDescription { get; set; }
}
