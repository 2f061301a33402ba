/*
 * Pairs a player's public profile with a date and an unread count. The filling constructor checks
 * nothing, and the setters stay open afterwards.
 */
namespace com.stonecrow.vyr.entities.chat;

public partial class ChatProfile : PlainRecord
{
    public ChatProfile()
    {
    }

    public ChatProfile(PublicProfile profile, DateTime date, int unread)
    {
        Profile = profile;
        Date = date;
        Unread = unread;
    }

    [Text(TextKind.Profile)] public PublicProfile Profile { get; set; }
    public DateTime Date { get; set; }
    public int Unread { get; set; }
}
