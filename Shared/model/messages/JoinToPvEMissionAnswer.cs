/*
 * Confirms JoinToPvEMissionRequest, type 2600, under type 2601 without further properties here.
 */
namespace com.stonecrow.vyr.messages;

public partial class JoinToPvEMissionAnswer : ConfirmationMessage
{
    public override int Type => 2601;
}
