/*
 * Creates, uncovers, marks and removes the views of buildings. A command's Initiate or Send stores
 * what it needs, mostly ids and plain values, and its Apply finds or creates the client objects
 * and changes them. For a new building LCBuildingCreate runs first, and LCBuildingGroundCreate
 * then ties it to the ground waiting in NotApprovedBuildings or makes a new one.
 * LCBuildingFogVisibleChanged and LCBuildingDestroy find that ground again through GroundOf and
 * free it when it is no longer wanted. Marks are kept by building id, so they can be removed
 * without the view.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

public sealed class LCBuildingCreate : InstantCommand, IInitiate<IBuilding, int, sbyte, int, bool, bool, sbyte, int>
{
    /// <summary>The entry of the global table with the rank from which headquarters have to be found.</summary>
    private const string RankOfHiddenHeadquarters = "99";

    private BuildingType m_prototype = null!;
    private int m_buildingId, m_sideId, m_upgradeLevel, m_visibleUpgradeLevel, m_health, m_requestId, m_duration;
    private Point2i m_cell;
    private short m_angle;
    private BuildingConstructionStyle m_constructionStyle;
    private ClientBuildingVisibleState m_visible;
    private bool m_isEnergyOff, m_isDisconnected, m_holdsMissile;

    private bool IsHeadquarters => m_prototype.Type == BuildingType.BU_TYPE_HQ;

    /// <summary>
    /// A missing entry or one that is not a number makes TryParse fail, and the match does not
    /// count as a beginner's. With a param of 10, rank 9 counts and rank 10 does not.
    /// </summary>
    private static bool IsBeginnersMatch =>
        BattleStartModeHelper.IsPvP && ClientBattleContext.Description?.BattleType == BattleTypes.RANKING
        && int.TryParse(ConfigManager.GetGlobalConfigByID(RankOfHiddenHeadquarters)?.param, out var rank) && ClientContext.RankId < rank;

    /// <summary>
    /// Copies the values out of the logic building, so that Apply shows it as it was at this moment
    /// and need not read it again.
    /// </summary>
    public void Initiate(
        IBuilding building, int requestId, sbyte constructionStyle, int visibleLevel, bool isEnergyOff, bool isDisconnected, sbyte visible, int duration)
    {
        (m_buildingId, m_sideId, m_prototype) = (BuildingCommand.IdOf(building), building.Side.Id, building.BuType);
        (m_upgradeLevel, m_visibleUpgradeLevel, m_health) = (building.Upg, visibleLevel, building.Life);
        (m_cell, m_angle) = (new(building.X, building.Y), BattleMap3DUtils.LogicAngleToWorldAngle(building.Angle));
        (m_requestId, m_constructionStyle, m_duration) = (requestId, (BuildingConstructionStyle)constructionStyle, duration);
        (m_isEnergyOff, m_isDisconnected, m_visible) = (isEnergyOff, isDisconnected, (ClientBuildingVisibleState)visible);
        // Comparing with true turns a missing missile list into false.
        m_holdsMissile = building is Building silo && building.Side.Missiles?.Contains(silo) == true;
        PrintInitiateDebug("buildingId={0}, sideId={1}, prototypeId={2}, cell={3}, requestId={4}, visible={5}",
            m_buildingId, m_sideId, m_prototype.Id, m_cell, requestId, m_visible);
    }

    public override void Destroy() => m_prototype = null!;

    protected override void Apply()
    {
        var side = GetSide(m_sideId);
        // In the map editor an own order up to the reproduction id gets its ground here, before
        // the building exists. LCBuildingGroundCreate then finds it under the same request id, as
        // in a live match. With a reproduction id of 5, order 5 is reproduced and order 6 is not;
        // 0 means that there was no order.
        if (BattleStartModeHelper.IsMapEditor && IsOwnSide(m_sideId) && m_requestId != 0 && m_requestId <= ClientBattleContext.ReproductionRequestId)
            ReproducePlacement(side);
        var model = BattlePrefabHelper.CreateBuilding(m_prototype, m_cell, m_angle, out var isBadModel, side);
        model.SetParent(Screen.BuildingsNode, true);
        var building = BattlePrefabHelper.EntityOf<ClientBuilding>(model.SceneObject);
        if (isBadModel)
            building.SetIsBadModel();
        // Global visibility overrules the value that was sent. The step below only raises a hidden
        // headquarters to Fogged; one that is already Visible is left alone, since Fogged would
        // show less of it.
        var visible = ClientBattleContext.GlobalVisible ? ClientBuildingVisibleState.Visible : m_visible;
        if (visible != ClientBuildingVisibleState.Visible && IsHeadquarters && IsBeginnersMatch)
            visible = ClientBuildingVisibleState.Fogged;
        building.Initiate(
            m_buildingId, side, m_prototype, m_upgradeLevel, m_visibleUpgradeLevel, m_health, m_angle, m_cell, m_isEnergyOff, m_isDisconnected, visible);
        building.Birth(m_duration, m_constructionStyle, visible, m_holdsMissile);
        // A building that answers an order is expected to be constructed, not to appear at once.
        SCDebug.AssertFmt(m_requestId == 0 || m_constructionStyle != BuildingConstructionStyle.Instantly,
            "requestId={0}, constructionStyle={1}", m_requestId, m_constructionStyle);
        if (IsHeadquarters && IsOwnSide(m_sideId))
            ClientBattleContext.GestureHandlers.BuildingSet.SetFirstHeadquarterPosition(m_cell);
    }

    /// <summary>A recorded order gets the ground that the player's hand gave it.</summary>
    private void ReproducePlacement(ClientBattleSide side)
    {
        // Half the size is added to the cell's point to reach the middle: a prototype of 3 by 2 is
        // shifted by 1.5 in x and 1 in z. The division applies to the size alone, not to the sum.
        var middle = BattleMap3DUtils.CellToCellWorldPoint(m_cell) + new Vector3(m_prototype.W, 0, m_prototype.H) / 2;
        var created = BattlePrefabHelper.CreateBuildingGround(side, m_prototype, m_prototype.Levels[0], middle, m_angle, ClientBuildingVisibleState.Visible);
        // The id is what lists the ground in NotApprovedBuildings; without it the new building
        // would not find this ground.
        if (created.IsAlive(out var ground))
            ground.SetRequestId(m_requestId);
    }
}

/// <summary>Gives a new building the ground that was shown for its order, or a new one.</summary>
public sealed class LCBuildingGroundCreate : BuildingCommand<(int RequestId, BuildingConstructionStyle Style)>
{
    public override void Create() => IsExecutionSingleAndLast = true;

    protected override void Apply(ClientBuilding building)
    {
        // Only own orders are listed in NotApprovedBuildings, so a request id of another side must
        // not be looked up there: it could match an own order with the same number.
        var isOrdered = Value.RequestId != 0 && BattleEntityUtils.IsOwnEntity(building);
        var ground = isOrdered ? ClientBattleContext.NotApprovedBuildings.GetValueOrDefault(Value.RequestId).BuildingGround : null;
        // The second choice is a ground already tied to this building; for that one SetBuilding
        // returns at once.
        if (ground != null || GroundOf(building).IsAlive(out ground))
        {
            ground.SetBuilding(building);
            // SetBuilding ends the ground's wait for an answer, so the ground of a building that
            // is already dead would otherwise stay on the map.
            if (building.IsDead)
                BattlePrefabHelper.FreeBuildingGround(ground);
        }
        else if (Value.Style == BuildingConstructionStyle.Instantly)
            PlayArrival(building);
        else if (!building.IsDead)
            BattlePrefabHelper.CreateBuildingGround(building);
    }

    private static void PlayArrival(ClientBuilding building)
    {
        // Buildings that appear up to and including the first live tick arrive silently; later
        // ones are heard if they belong to an ally and sound effects are enabled.
        var hasBegun = ClientBattleContext.CurrentTick > LogicThread.FirstLiveLogicTick;
        if (hasBegun && BattleEntityUtils.IsAllyEntity(building) && BattleOptimizator.EffectOptimizator.IsSoundEffectEnabled())
            AudioHelper.PlaySound(AudioFile.BattleBuildings.ItemBuildingStart, building.Transform.Position);
    }
}

public sealed class LCBuildingCreateReject : InstantCommand, IInitiate<int>
{
    private int m_requestId;

    public void Initiate(int requestId) => m_requestId = requestId;

    protected override void Apply()
    {
        SCDebug.Assert(m_requestId != 0);
        VyrVibro.NotifyError();
        BattleUIEventHelper.BuildingCanNotBeBuiltHere();
        // The entry may be gone, for example when the ground gave up waiting; the player still
        // gets the message. The entry is not removed here but in ClientBuildingGround.Free.
        if (ClientBattleContext.NotApprovedBuildings.TryGetValue(m_requestId, out var order))
            BattlePrefabHelper.FreeBuildingGround(order.BuildingGround);
    }
}

/// <summary>A grey building that belongs to the map: it only stands in the way.</summary>
public sealed class LCBuildingNeutralCreate : InstantCommand, IInitiate<BuildingType, Point2i, short>
{
    private BuildingType m_prototype = null!;
    private Point2i m_cell;
    private float m_angle;

    public void Initiate(BuildingType prototype, Point2i cell, short angle) =>
        (m_prototype, m_cell, m_angle) = (prototype, cell, BattleMap3DUtils.LogicAngleToWorldAngle(angle));

    public override void Destroy() => m_prototype = null!;

    protected override void Apply()
    {
        var model = BattlePrefabHelper.CreateBuilding(m_prototype, m_cell, m_angle, out _);
        model.SetParent(Screen.NeutralBuildingsNode, true);
        // Without its collider the model is not hit by physics queries; the barriers set below are
        // what blocks the cells.
        EmberUtils.SetEnabledBehaviour(model.GetComponent<Collider>(), false);
        foreach (var renderer in model.GetComponentsInChildren<Renderer>(true))
            BattleEmberUtils.ReplacingMaterialNeutral(renderer, ClientBattleContext.ReplaceMaterialsNeutralBuilding, MakeGrey);
        // Blocks each cell under the building: 3 by 2 at cell (10, 5) covers x from 10 to 12 and y
        // from 5 to 6, six barriers in all. Cells beyond the edge of the map are skipped.
        for (var y = 0; y < m_prototype.H; y++)
            for (var x = 0; x < m_prototype.W; x++)
                if (ClientBattleContext.Map.TryGetCell(m_cell + new Point2i(x, y), out var cell))
                    cell.AddBarrier();
    }

    /// <summary>
    /// Switches the material from side colours to the saturation variant. The strings are shader
    /// keywords and have to match the shader exactly.
    /// </summary>
    private static void MakeGrey(Material material)
    {
        material.DisableKeyword("SC_RECOLORING_ON");
        material.EnableKeyword("SC_SATURATION_ON");
    }
}

public sealed class LCBuildingFogVisibleChanged : BuildingCommand, IInitiate<IBuilding, sbyte>
{
    private ClientBuildingVisibleState m_visible;
    private int m_health;

    public void Initiate(IBuilding building, sbyte visible)
    {
        // Life is read now and not in Apply, and is raised to at least 0: a life of -5 is stored
        // as 0.
        Initiate(building);
        (m_visible, m_health) = ((ClientBuildingVisibleState)visible, Math.Max(building.Life, 0));
        // In a battle whose fog replay is off nothing is hidden, so Invisible becomes Visible.
        if (m_visible == ClientBuildingVisibleState.Invisible && ClientBattleContext.Battle.FogReplay == Battle.FOG_REPLAY_OFF)
            m_visible = ClientBuildingVisibleState.Visible;
    }

    protected override void Apply(ClientBuilding building)
    {
        building.SetFogVisible(m_visible);
        // Out of sight the building keeps the health that was last seen, so the player learns of
        // the change only on seeing it again.
        if (m_visible == ClientBuildingVisibleState.Visible && !building.IsDead)
            building.Health = m_health;
        if (!GroundOf(building).IsAlive(out var ground))
            return;
        // From the end threshold on, the ground counts as finished too, so that a site uncovered
        // late does not start its end clip. With a threshold of 0.8, a progress of 0.85 frees the
        // ground, except for an observer, who still gets the end phase.
        var isFinished = !(building.Constructing || building.Upgrading) || (building.Progress >= ground.ProgressForBuildEnd && !BattleStartModeHelper.IsOB);
        if (building.IsVisibleForUser && isFinished)
        {
            BattlePrefabHelper.FreeBuildingGround(ground);
            return;
        }
        // Sight is set before the progress, so that a change of phase already works with the new
        // visibility. Under the fog the progress is not passed on, and the site stays as it was
        // last seen.
        ground.SetFogVisible(m_visible);
        if (m_visible == ClientBuildingVisibleState.Visible)
            ground.SetProgress(building.Progress);
    }
}

/// <summary>Of the shooter only its class and its id are read: they never change.</summary>
public sealed class LCBuildingDestroy : BuildingCommand<(ClientBuildingDestroyType Type, IShooter? Shooter)>
{
    private const int HeadquartersDestroyedText = 300011;

    protected override void Apply(ClientBuilding building)
    {
        // The finally block kills the building even if a mark, voice or news call throws;
        // otherwise its view would remain. The exception itself still goes on to the caller.
        try
        {
            MarkHelpers.RemoveEntityMark(BuildingId);
            if (GroundOf(building).IsAlive(out var ground))
                BattlePrefabHelper.FreeBuildingGround(ground);
            if (Value.Type == ClientBuildingDestroyType.Normal)
                BattleUIEventHelper.OurBuildingIsDestroyed(building);
            Screen.BattleVoicesPlayer.TryPlayEnemyDestroyedVoice(building, Value.Shooter);
            // News of a fallen headquarters appears only outside PvE and only when a unit did it.
            // The logic unit supplies just the id for finding the client's unit.
            if (!ClientBattleContext.IsPvE && building.Prototype.Type == BuildingType.BU_TYPE_HQ && Value.Shooter is Unit unit)
                AnnounceDestroyer(ClientBattleContext.Units.GetValueOrNull(unit.Id), building.Side);
        }
        finally
        {
            building.Kill(Value.Type);
        }
    }

    /// <summary>The shooter may be gone when its shell lands.</summary>
    private static void AnnounceDestroyer(ClientUnit? shooter, ClientBattleSide victim)
    {
        if (shooter != null)
            BattleNews.Announce(victim, HeadquartersDestroyedText,
                Hud.ColorCode(shooter.Side), BattleNews.NameOf(shooter.Side), Hud.ColorCode(victim), BattleNews.NameOf(victim));
    }
}

/// <summary>
/// Takes the view away without the Kill, voices and news that go with LCBuildingDestroy.
/// </summary>
public sealed class LCBuildingErase : BuildingCommand
{
    public override void Create() => IsExecutionSingleAndLast = true;

    protected override void Apply(ClientBuilding building)
    {
        building.Free();
        BattlePrefabHelper.DestroyBuilding(building);
    }
}

/// <summary>A side has lost its headquarters, and its gold was shared out.</summary>
public sealed class LCBuildingHQDestroy : LastCommand, IInitiate<int, int>
{
    private const int OwnGoldLostText = 300004, ShareReceivedText = 300005, ObservedLossText = 300009;

    private int m_side, m_resource;

    public void Initiate(int side, int resource) => (m_side, m_resource) = (side, resource);

    protected override void Apply()
    {
        // With nothing to share there is no news, and an open details window is not refreshed.
        if (m_resource <= 0)
            return;
        var side = GetSide(m_side);
        var name = $"[{Hud.ColorCode(side)}]{BattleNews.NameOf(side)}[-]";
        // The observer is tested first and sees only who lost. The losing side reads its own gold,
        // and the others read the loser's name and the amount they received.
        if (BattleStartModeHelper.IsOB)
            BattleNews.Post(side, ObservedLossText, name);
        else if (IsOwnSide(m_side))
            BattleNews.Post(side, OwnGoldLostText, side.Gold);
        else
            BattleNews.Post(side, ShareReceivedText, name, m_resource);
        if (BattleNews.OpenDetails.IsAlive(out var details))
            details.UpdateAliveState(m_side);
    }
}

public sealed class LCBuildingTransferToSide : BuildingCommand<int>
{
    /// <summary>
    /// The side is looked up by id only now, so the command holds no side object while it waits.
    /// </summary>
    protected override void Apply(ClientBuilding building) => building.TransferToSide(GetSide(Value));
}

public sealed class LCBuildingMarkSet : BuildingCommand<BuildingMarkCreator>
{
    public override void Create() => IsExecutionSingleAndLast = true;

    protected override void Apply(ClientBuilding building)
    {
        // While a tutorial quest is recorded the mark becomes a step of the quest and is not
        // shown.
        if (ClientBattleContext.TutorialController.IsQuestRecording)
        {
            ClientBattleContext.TutorialController.RecordCommand(new GUIBattleTutorialQuestItemCommandMarkBuilding(BuildingId, Value));
            return;
        }
        // The old mark goes first, because marks are stored by building id and a building has one
        // at a time.
        MarkHelpers.RemoveEntityMark(BuildingId);
        Value.Execute(building, out var frame, out var arrow);
        ClientBattleContext.EntityMarks.Add(BuildingId, frame, arrow);
    }
}

/// <summary>Works also when the building's view is gone.</summary>
public sealed class LCBuildingMarkRemove : LastCommand, IInitiate<IBuilding>
{
    private int m_buildingId;

    public void Initiate(IBuilding building) => m_buildingId = BuildingCommand.IdOf(building);

    protected override void Apply() => MarkHelpers.RemoveEntityMark(m_buildingId);
}
