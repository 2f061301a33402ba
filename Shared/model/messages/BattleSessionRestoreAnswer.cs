/*
 * Answers BattleSessionRestoreRequest; the inherited Status tells whether restoring was granted.
 */
namespace com.stonecrow.vyr.messages;

public partial class BattleSessionRestoreAnswer : ConfirmationMessage
{
    public override int Type => 5091;
}
