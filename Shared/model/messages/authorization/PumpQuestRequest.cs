namespace com.stonecrow.vyr.messages.authorization;

public partial class PumpQuestRequest : Message
{
    public override int Type => 27;

    public int QuestId { get; set; }
}
