using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.quests;

public partial class QuestReadRequest : Message
{
    public override int Type => 1705;

    public QuestDescription QuestDescription { get; set; }
}
