namespace com.stonecrow.vyr.messages.configuration;

public partial class BoostsPreferredAddRequest : Message
{
    public override int Type => 1080;

    public int BoostId { get; set; }
}
