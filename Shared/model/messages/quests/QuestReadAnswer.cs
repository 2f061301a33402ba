using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.quests;

public partial class QuestReadAnswer : ConfirmationMessage
{
    public override int Type => 1706;

    public QuestDescription QuestDescription { get; set; }
}
