using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.quests;

public partial class QuestFinishRequest : Message
{
    public override int Type => 1703;

    public QuestDescription QuestDescription { get; set; }
}
