/*
 * Answers QuestReadRequest with a status and a quest description.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.quests;

public partial class QuestReadAnswer : ConfirmationMessage
{
    /// <summary>
    /// Code 1 refers to an available quest, while in QuestFinishedAnswer it refers to an executed
    /// one.
    /// </summary>
    public const sbyte STATUS_NO_AVAILABLE_QUEST_FOUND = 1;
    public const sbyte STATUS_NO_QUEST_FOUND = 2;
    public const sbyte STATUS_EXCEPTION = 3;
    public const sbyte STATUS_QUEST_ALREADY_READ = 4;

    public QuestReadAnswer()
    {
    }

    /// <summary>
    /// Sets the description alone; a status has to be assigned separately.
    /// </summary>
    public QuestReadAnswer(QuestDescription questDescription)
    {
        QuestDescription = questDescription;
    }

    public override int Type => MessageTypes.READ_QUEST_ANSWER;
    public override int RequestType => MessageTypes.READ_QUEST_REQUEST;

    public QuestDescription QuestDescription { get; set; }
}
