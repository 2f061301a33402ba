/*
 * Fills in an order object and takes it through one path: Give stamps it with tick and side, and
 * PerformCommand drops it if the battle is over, logs it, routes it and then raises
 * OnAICommandSended. Code elsewhere can take the same path with CreateAICommand or
 * InitiateAICommand followed by PerformCommand; the stamp has to come first, as PerformCommand
 * does not add it. Building purchases also change the local training queue, and surrender or a PvE
 * win first marks the battle as forcibly finished.
 */
namespace com.stonecrow.vyr.scenes.battle.map.ai;

/// <summary>
/// The numeric value goes into the order as Forced, so Assault has to stay 0 and Forced 1.
/// </summary>
public enum UnitMoveStyle : sbyte { Assault, Forced }

public enum UnitSpeedMoveStyle : sbyte { DifferentSpeed, SameSpeed }

public enum UnitReachStyle : sbyte { Default, ToSiegeMode }

/// <summary>
/// Sent as a number in chat orders; reordering the members changes what receivers read.
/// </summary>
public enum ChatStyle : sbyte { Team, All, System, Ob, ObSystem }

/// <summary>Builds the player's orders and sends them on their way: to the server in a match, else to the next tick of the logic.</summary>
public static partial class AICommandHelper
{
    /// <summary>
    /// Marks a chat message that points at no place on the map; it is sent as -1, -1.
    /// </summary>
    private static readonly Point2i NoCell = new(-1, -1);

    public delegate void OnAICommandSendedDelegate(AIComm command);

    /// <summary>For every order of the player, also one that an observer may not send.</summary>
    public static event OnAICommandSendedDelegate? OnAICommandSended;

    public static T CreateAICommand<T>() where T : AIComm, new()
    {
        var command = new T();
        InitiateAICommand(command);
        return command;
    }

    /// <summary>
    /// For an order that exists already. It overwrites tick and side with the current ones, so call
    /// it right before PerformCommand.
    /// </summary>
    public static void InitiateAICommand(AIComm command)
    {
        command.GraphicsTick = ClientBattleContext.CurrentTick;
        command.SideId = ClientBattleContext.CurrentSideId;
    }

    public static void PerformCommand(AIComm command)
    {
        // After the end of the battle an order vanishes silently: no log, no sending and no event.
        if (ClientBattleContext.IsBattleFinished)
            return;
        PrintCommand(command);
        // In a match the order goes to the server. Otherwise it is queued locally and waits in
        // UntickedAICommands for the logic to pick it up.
        if (BattleStartModeHelper.IsPvP)
            SendCommand(command);
        else
            ClientBattleContext.AICommandContext.Graphics.UntickedAICommands.Add(command);
        // Raised after the order has been routed, so a handler that changes the order comes too
        // late to rely on the change being sent.
        OnAICommandSended?.Invoke(command);
    }

    /// <summary>The one way of orders to the server, from either thread. Who only watches can only chat.</summary>
    public static void SendCommand(AIComm command)
    {
        // An observer's order ends here without an error, unless it is a chat message. Network
        // must be set by now.
        if (!BattleStartModeHelper.IsOB || command is AICommChatMessageSend)
            ClientBattleContext.Network!.SendMessageAsync(command);
    }

    public static void PrintCommand(AIComm command)
    {
        // Checked first so that the order is not turned into text when debugging is off.
        if (SCDebug.IsDebugEnabled)
            SCDebug.Debug("SendAICommand: " + command);
    }

    /// <summary>
    /// The event is static and would otherwise keep its subscribers alive, and call them, beyond
    /// this battle.
    /// </summary>
    public static void Dispose() => OnAICommandSended = null;

    public static void SendSuperWeaponLaunch(Point2i point) => Give(new AICommNuclearLaunch { X = (short)point.x, Y = (short)point.y });

    /// <summary>
    /// A redeployment travels in the order as Boosted. Cell and angle must fit a short, or Guard
    /// throws.
    /// </summary>
    public static void SendBuildingSet(BuildingType type, bool isRedeploy, Point2i cell, int angle, int requestId) =>
        Give(new AICommBuSet { X = Guard(cell.x), Y = Guard(cell.y), Angle = Guard(angle), Boosted = isRedeploy, BuType = type.Id, RequestId = requestId });

    public static void SendBuildingRallyPointSet(ClientBuilding building, Point2i cell) =>
        Give(new AICommBuildingRallyPoint { Bu = OwnId(building), X = Guard(cell.x), Y = Guard(cell.y) });

    public static void SendBuildingUpgrade(ClientBuilding building) => Give(new AICommBuildingUpgrade { Bu = OwnId(building) });

    public static void SendBuildingRepair(ClientBuilding building, int price) => Give(new AICommBuildingRepair { Bu = OwnId(building), Price = price });

    public static void SendBuildingRemove(ClientBuilding building) => Give(new AICommBuildingRemove { Bu = OwnId(building) });

    public static void SendBuildingBuyUnit(ClientBuilding building, UnitType unitType)
    {
        var order = new AICommBuyUnit { Bu = OwnId(building), UnType = unitType.Id };
        // The unit enters the local queue at once, without waiting for the battle to carry out the
        // order.
        building.UnitTryTrainingQueuePut(unitType, 1);
        Give(order);
    }

    public static void SendBuildingCancelBuyUnit(ClientBuilding building, UnitType unitType)
    {
        // Mirrors the purchase: one unit of this type leaves the local queue right away.
        building.UnitTryTrainingQueueRemove(unitType, 1);
        Give(new AICommCancelBuyUnit { Bu = OwnId(building), UnType = unitType.Id });
    }

    public static void SendBonusBoxTake(ClientBonusBox box) => Give(new AICommBonusChest { ChestId = box.Id, Tick = ClientBattleContext.CurrentTick });

    public static void SendBoostApply(BoostType type) => Give(new AICommBoost { BoostId = type.Id });

    public static void SendBoostBuyAndApply(GoodsBattleBoost goods) => Give(new AICommBoostBuyAndApply { GoodsId = goods.GoodsId });

    public static void SendSideSurrender() => Finish(new AICommSurrender());

    public static void SendSideWinPve() => Finish(new AICommWinPVE());

    /// <summary>
    /// Goes through Give rather than Finish, so the battle is not marked as forcibly finished here.
    /// </summary>
    public static void SendSideWinPvP() => Give(new AICommWinPVP());

    public static void SendTutorialFinished(int tutorialId, int gotomark) => Give(new AICommTutorialFinished { TutorialId = tutorialId, Gotomark = gotomark });

    /// <summary>
    /// A message from the stock of texts, given by its ids. Such messages go to the team, carry no
    /// text and name no sender.
    /// </summary>
    public static void SendChatMessage(int stringId, int substringId = 0) => SendChatMessage(stringId, substringId, NoCell, null, ChatStyle.Team, "", 0);

    public static void SendChatMessage(int stringId, Point2i cell) => SendChatMessage(stringId, 0, cell, null, ChatStyle.Team, "", 0);

    public static void SendChatMessage(string text, ChatStyle chatStyle) => SendChatMessage(text, "", 0, chatStyle);

    /// <summary>
    /// For typed text; both string ids are 0, and no cell goes with it.
    /// </summary>
    public static void SendChatMessage(string text, string senderName, int receiverSideId, ChatStyle chatStyle) =>
        SendChatMessage(0, 0, NoCell, text, chatStyle, senderName, receiverSideId);

    /// <summary>
    /// The other overloads end here. A message carries either text or string ids, and the cell may
    /// be NoCell.
    /// </summary>
    public static void SendChatMessage(int stringId, int substringId, Point2i cell, string? text, ChatStyle chatStyle, string senderName, int receiverSideId)
    {
        Give(new AICommChatMessageSend
        {
            StringId = stringId, SubstringId = substringId, CellX = Guard(cell.x), CellY = Guard(cell.y), Text = text,
            ChatStyle = (sbyte)chatStyle, SenderName = senderName, ReceiverSideId = receiverSideId,
        });
        // Messages without text are counted as battle orders. The two ids are joined into one
        // number: string 12 with substring 3 gives 12003, which stays unambiguous while substrings
        // are below 1000. The doubled braces yield single ones in the JSON, and a missing
        // description counts as battle type 0.
        if (string.IsNullOrEmpty(text))
            LuaHelper.TrackCustomEventFlow("battleorder", (stringId * 1000 + substringId).ToString(), ClientBattleContext.BattleId.ToString(),
                $"{{\"extstr1\":{ClientBattleContext.Description?.BattleType ?? 0},\"extstr2\":{ClientBattleContext.OwnSide.Fraction.Id}}}");
    }

    public static void SendChatMessageClose(int memberId, bool close) => Give(new AICommChatMessageCloseSend { MemberId = memberId, Close = close });

    public static void SendChatVoice(int memberId, bool memberIdChanged, bool micClose, bool labaClose, string openId) =>
        Give(new AICommChatVoiceSend { MemberId = memberId, MemberIdChanged = memberIdChanged, MicClose = micClose, LabaClose = labaClose, OpenId = openId });

    public static void SendChatVoiceReportResult(string text) => Give(new AICommChatVoiceReportResult { StrInfo = text });

    private static void Give(AIComm command)
    {
        InitiateAICommand(command);
        PerformCommand(command);
    }

    private static void Finish(AIComm command)
    {
        // Set before the order goes out, so that handlers of OnAICommandSended already find it
        // set.
        ClientBattleContext.IsBattleForciblyFinished = true;
        Give(command);
    }

    /// <summary>
    /// Throws an OverflowException instead of wrapping round: 40000 would otherwise become -25536
    /// and send units to a wrong place without notice.
    /// </summary>
    private static short Guard(int value) => checked((short)value);

    /// <summary>
    /// Orders to buildings take the id from here, so that an order for someone else's building
    /// shows up as a failed assertion.
    /// </summary>
    private static int OwnId(ClientBuilding building)
    {
        SCDebug.Assert(BattleEntityUtils.IsOwnEntity(building));
        return building.Id;
    }
}
