namespace com.stonecrow.vyr.messages.configuration;

public partial class BoostsPreferredResetRequest : Message
{
    public override int Type => 1082;
}
