namespace Walks;

internal abstract partial class Walk
{
    /// <summary>A new player on the map, who goes to the battle in which the walk seats him.</summary>
    protected void ArriveForSeat(bool isResistance)
    {
        StartAsNewPlayer(isResistance);
        SkipGuide();
        Click("tabBattle");
        // No search is waiting for the ticket.
        ClientMainContext.Network!.MessageDispatcher.Register(MessageHelper.GetMessageType<GoToBattleNotification>(),
            ticket => ClientMainContext.Screen.GUIDispatcher.StrategicMapWindow.GoToBattle((GoToBattleNotification)ticket, 0));
    }
}
