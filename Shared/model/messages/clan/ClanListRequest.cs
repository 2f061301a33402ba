/*
 * Asks for one page of clans, narrowed by country, name, approval and qualification.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanListRequest : Message
{
    public override int Type => MessageTypes.CLAN_LIST_REQUEST;

    /// <summary>
    /// The text form labels this "country" instead of the property name.
    /// </summary>
    [Text(Label = "country")] public bool CountryClan { get; set; }
    public int Page { get; set; }
    [Text(TextKind.Bare)] public string SearchName { get; set; }
    public bool NoApproval { get; set; }
    public bool Qualified { get; set; }
}
