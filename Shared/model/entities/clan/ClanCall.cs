/*
 * Binds a clan to the date of the request and numbers the events 0 to 5. The event itself is not
 * stored among these properties.
 */
namespace com.stonecrow.vyr.entities.clan;

/// <summary>A request of the player to join a clan.</summary>
public partial class ClanCall : PlainRecord
{
    /// <summary>
    /// Zero is a real event, so an unset int reads as an add.
    /// </summary>
    public const int EVENT_ADD = 0;
    public const int EVENT_CONFIRM = 1;
    public const int EVENT_REJECT = 2;
    public const int EVENT_CANCEL = 3;
    public const int EVENT_EXPIRE = 4;
    public const int EVENT_ERROR = 5;

    public ClanCall()
    {
    }

    public ClanCall(PublicClan clan, DateTime date)
    {
        Clan = clan;
        Date = date;
    }

    public PublicClan Clan { get; set; }
    public DateTime Date { get; set; }
}
