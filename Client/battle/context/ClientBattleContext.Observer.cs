namespace com.stonecrow.vyr.scenes.battle;

// Watching in place of playing.
public static partial class ClientBattleContext
{
    /// <summary>Observers have the ids above, and the observers of a friend those above the second.</summary>
    public const int PlayerSideIdMax = 10, ObserverSideIdMax = 100;

    private const int FriendCameText = 510003, FriendLeftText = 510004;

    public static Action? OnStartBattle;

    private static volatile ClientBattleSideOwn m_ownSide = null!;
    private static volatile bool m_globalVisible;
    private static bool m_allianceColor;

    /// <summary>The player watches a live battle.</summary>
    public static bool IsOB { get; set; }

    /// <summary>The player watches a friend, and sees no more than the friend does.</summary>
    public static bool IsFriendOB { get; set; }

    /// <summary>The observer has left; the main scene resets it.</summary>
    public static bool IsOBQuit { get; set; }

    /// <summary>The side from which the battle is watched; below 1 when none was chosen.</summary>
    public static int ReplaySideId { get; set; }

    /// <summary>Stands for the observing player in the chat.</summary>
    public static ClientBattleSide? ObSide { get; private set; }

    public static Dictionary<int, ClientBattleSide> ObSides { get; private set; } = null!;

    /// <summary>The camera was lifted to show the whole map.</summary>
    public static bool FullScreenCamera { get; set; }

    /// <summary>Setting it shows the battle from that side, and takes the camera there.</summary>
    public static ClientBattleSideOwn OwnSide
    {
        get => m_ownSide;
        set
        {
            m_ownSide = value;
            UpdateLifeColor();
            UpdateMineVisible();
            UpdateUnitTaskType();
            MoveCameraToOwnSide();
        }
    }

    /// <summary>No fog hides anything. Can't be switched while that isn't allowed.</summary>
    public static bool GlobalVisible
    {
        get => m_globalVisible && CanOpenGlobalVisible;
        set
        {
            if (!CanOpenGlobalVisible)
                return;
            m_globalVisible = value;
            UpdateMineVisible();
            UpdateUnitTaskType();
        }
    }

    /// <summary>The minimap tells alliances apart, not sides.</summary>
    public static bool AllianceColor
    {
        get => m_allianceColor;
        set
        {
            m_allianceColor = value;
            if (Screen.MinimapRenderer != null)
                Screen.MinimapRenderer.UpdateColor();
        }
    }

    public static int CurrentSideId => IsOB ? ObSide!.Id : OwnSide.Id;

    public static bool CanOpenGlobalVisible =>
        IsFreeObserver || (Battle?.BattleType is BattleTypes.MATCHING_CHAOS or BattleTypes.MATCHING_BRASK && OwnSide.Alliance.BattleAlliance.DeathTick > 0);

    private static bool IsFreeObserver => BattleStartModeHelper.IsOB && !IsFriendOB;

    public static ClientBattleSide GetObSide(int id, string name)
    {
        if (ObSides.TryGetValue(id, out var side))
            return side;
        side = ObSides[id] = new();
        side.Initiate(id, name);
        return side;
    }

    public static void StartBattle()
    {
        OnStartBattle?.Invoke();
        AnnounceToFriend(FriendCameText);
    }

    public static void QuitBattle() => AnnounceToFriend(FriendLeftText);

    public static void MoveCameraToOwnSide()
    {
        if (OwnSide.BattleSide.Buildings[0] is { } building)
            Screen.BattlefieldCamera.TranslateTo(BattleMap3DUtils.CellToCenterCellWorldPoint(building.X, building.Y));
    }

    private static void AnnounceToFriend(int textId)
    {
        if (IsFriendOB)
            AICommandHelper.SendChatMessage(Texts.Format(textId, ObSide!.Name), ObSide.Name, OwnSide.Id, ChatStyle.ObSystem);
    }

    private static void UpdateLifeColor()
    {
        foreach (var side in Sides.Values)
        {
            side.Buildings.ForEach(building => building.UpdateLifeColor());
            foreach (var unit in side.Units)
            {
                unit.UpdateLifeColor();
                unit.UpdateAllyEffect();
            }
        }
    }

    private static void UpdateMineVisible()
    {
        foreach (var side in Sides.Values)
            side.Mines.ForEach(mine => mine.SetFogVisible(m_globalVisible || side.Alliance == OwnSide.Alliance));
    }

    /// <summary>The tasks are the model's, so the logic thread reports them anew.</summary>
    private static void UpdateUnitTaskType() => LogicExecutor.PostAtOnce(() =>
    {
        foreach (var unit in Battle.Dynamics.Values.OfType<Unit>())
            CommandAdd.addCommandUnitTask(unit, m_globalVisible || unit.Side.Id == OwnSide.Id ? unit.TaskVisual : (sbyte)ClientUnitTaskType.None);
    });
}
