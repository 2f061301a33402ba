/*
 * Confirms the PvP mission request 2602 under type 2603, adding no property here.
 */
namespace com.stonecrow.vyr.messages;

public partial class JoinToPvPMissionAnswer : ConfirmationMessage
{
    public override int Type => 2603;
}
