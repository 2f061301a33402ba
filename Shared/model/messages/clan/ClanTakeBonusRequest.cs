namespace com.stonecrow.vyr.messages.clan;

public partial class ClanTakeBonusRequest : Message
{
    public override int Type => 2052;
}
