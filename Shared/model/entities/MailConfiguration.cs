/*
 * Holds the mail service settings: a numeric game id, a key and secret, and four separate endpoint
 * URLs.
 */
namespace com.stonecrow.vyr.entities;

public partial class MailConfiguration : StoneCrowSerializable
{
    public int GameId { get; set; }
    public string Key { get; set; }
    public string MailListUrl { get; set; }
    public string MailUrl { get; set; }
    public string ReceiveAllUrl { get; set; }
    public string ReceiveSigleUrl { get; set; }
    public string Secret { get; set; }
}
