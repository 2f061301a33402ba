namespace com.stonecrow.vyr.messages.clan;

public partial class PremiumShowRequest : Message
{
    public override int Type => 1271;

    public bool ShowPremium { get; set; }
}
