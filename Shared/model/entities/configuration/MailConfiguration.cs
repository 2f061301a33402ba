/*
 * Holds the game's id, the two credentials and the addresses of the mail service. Only Key and
 * Secret bear the Secret attribute.
 */
namespace com.stonecrow.vyr.entities;

public partial class MailConfiguration : PlainRecord
{
    public int GameId { get; set; }
    [Secret] public string Key { get; set; }
    [Secret] public string Secret { get; set; }
    public string ReceiveSigleUrl { get; set; }
    public string ReceiveAllUrl { get; set; }
    public string MailListUrl { get; set; }
    public string MailUrl { get; set; }
}
