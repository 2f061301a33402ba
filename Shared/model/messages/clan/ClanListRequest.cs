namespace com.stonecrow.vyr.messages.clan;

public partial class ClanListRequest : Message
{
    public override int Type => 2031;

    public bool CountryClan { get; set; }
    public bool NoApproval { get; set; }
    public int Page { get; set; }
    public bool Qualified { get; set; }
    public string SearchName { get; set; }
}
