/*
 * Answers battle login 5000 as type 5001, with the session id, side, balances and the identifiers
 * of logged-in players.
 */
namespace com.stonecrow.vyr.messages;

public partial class LoginToBattleAnswer : ConfirmationMessage
{
    public override int Type => 5001;

    public int Credits { get; set; }
    public int Gold { get; set; }
    public PlayerIdentifier[] LoggedIn { get; set; }
    public string SessionId { get; set; }
    public int SideId { get; set; }
}
