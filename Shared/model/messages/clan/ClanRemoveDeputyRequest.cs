namespace com.stonecrow.vyr.messages.clan;

public partial class ClanRemoveDeputyRequest : Message
{
    public override int Type => 2022;
}
