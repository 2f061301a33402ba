namespace com.stonecrow.vyr.messages.indugle;

public partial class IndulgePopupAckRequest : Message
{
    public override int Type => 6000;

    public int IndugleType { get; set; }
}
