/*
 * Carries a battle video Status under Type -1, the only negative number here.
 */
namespace com.stonecrow.vyr.messages;

public partial class BattleVideoErrorCode : ConfirmationMessage
{
    public override int Type => -1;
}
