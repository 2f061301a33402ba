/*
 * Answers QuestFinishRequest with a status and a quest description.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.quests;

public partial class QuestFinishedAnswer : ConfirmationMessage
{
    /// <summary>
    /// Distinct from code 2: here no executed quest was found, there no quest at all.
    /// </summary>
    public const sbyte STATUS_NO_EXECUTED_QUEST_FOUND = 1;
    public const sbyte STATUS_NO_QUEST_FOUND = 2;
    public const sbyte STATUS_EXCEPTION = 3;
    public const sbyte STATUS_QUEST_IS_FINISHED_ALREADY = 4;

    public override int Type => MessageTypes.FINISH_QUEST_ANSWER;
    public override int RequestType => MessageTypes.FINISH_QUEST_REQUEST;

    public QuestDescription QuestDescription { get; set; }
}
