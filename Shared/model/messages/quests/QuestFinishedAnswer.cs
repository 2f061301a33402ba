using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.quests;

public partial class QuestFinishedAnswer : ConfirmationMessage
{
    public override int Type => 1704;

    public QuestDescription QuestDescription { get; set; }
}
