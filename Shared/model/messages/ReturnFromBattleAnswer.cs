/*
 * Confirms ReturnFromBattleRequest; its type 65 follows the request's 64.
 */
namespace com.stonecrow.vyr.messages;

public partial class ReturnFromBattleAnswer : ConfirmationMessage
{
    public override int Type => 65;
}
