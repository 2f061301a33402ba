namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

/// <summary>Takes over the model that the training building shows, or makes one.</summary>
public sealed class LCUnitCreate : InstantCommand, IInitiate<Unit, Building?>
{
    private const string BadLarva = "LCUnitCreate::Bad unit training larva";

    private int m_unitId, m_buildingTrainerId, m_sideId, m_health, m_energy;
    private UnitType m_prototype = null!;
    private Vector3 m_position;
    private short m_angle;

    public void Initiate(Unit unit, Building? trainer)
    {
        (m_unitId, m_buildingTrainerId, m_sideId, m_prototype) = (unit.Id, trainer?.Id ?? 0, unit.Side.Id, unit.UnType);
        m_position = BattleMap3DUtils.LogicPointToWorldPoint(unit.XVisual, unit.YVisual);
        (m_angle, m_health, m_energy) = (BattleMap3DUtils.LogicAngleToWorldAngle(unit.Orient), unit.Life, unit.Energy);
    }

    public override void Destroy() => m_prototype = null!;

    protected override void Apply()
    {
        var orientation = BattleMap3DUtils.DefaultOrientationVector;
        ClientUnitHelper.CalculatePosition(m_prototype, m_prototype.States[0], ref m_position, ref orientation, out _, out var surfaceLayer);
        var rotation = BattleMap3DUtils.RotateAroundOrientation(orientation, m_angle);
        var trainer = m_buildingTrainerId != 0 ? ClientBattleContext.Buildings.GetValue(m_buildingTrainerId) : null;
        var side = GetSide(m_sideId);
        if (trainer != null && trainer.TryDispossessUnit(Screen.UnitsNode) is ClientUnit unit)
            TakeOver(unit, trainer, side, rotation);
        else
        {
            unit = BattlePrefabHelper.CreateUnit(m_prototype, new InstantiateLocation(Screen.UnitsNode, m_position, rotation), side);
            unit.PreInitiate(side, m_prototype);
        }
        unit.Initiate(m_unitId, m_health, m_energy, orientation, m_angle, BattleMap3DUtils.CellUnderPoint(m_position), surfaceLayer);
        unit.Birth(trainer);
    }

    private void TakeOver(ClientUnit larva, ClientBuilding trainer, ClientBattleSide side, Quaternion rotation)
    {
        if (!Fits(larva, trainer, side))
            larva.PreInitiate(side, m_prototype);
        if (trainer.TrainerEngine == null || !trainer.TrainerEngine.IsUnitImplementsTrainingEnd)
            larva.Transform.Position = m_position;
        else if (BattleMap3DUtils.CellUnderPoint(larva.Transform.Position) != BattleMap3DUtils.CellUnderPoint(m_position))
            // The way out was blocked, so the model has put it in front of the building.
            larva.Transform.Position = m_position with { Y = larva.Transform.Position.Y };
        larva.Transform.Rotation = rotation;
    }

    private bool Fits(ClientUnit larva, ClientBuilding trainer, ClientBattleSide side)
    {
        try
        {
            if (larva.Side != side)
                SCDebug.Error($"{BadLarva}: side mismatch {Sides()}", BadLarva);
            else if (larva.Prototype != m_prototype)
                SCDebug.Error($"{BadLarva}: prototype mismatch (unit={larva}, unitPrototype={larva.Prototype.Id}, expectedPrototype={m_prototype.Id}, " +
                    $"instanceID={larva.SceneObject.InstanceId})", BadLarva);
            else
                return true;
        }
        catch (AssertException exception)
        {
            SCDebug.Exception($"{BadLarva} {Sides()}", BadLarva, exception);
        }
        return false;

        string Sides() => $"(unit={larva}, expectedSide={side.Id}, buildingSide={trainer.Side.Id}, instanceID={larva.SceneObject.InstanceId})";
    }
}

public sealed class LCUnitDie : UnitCommand, IInitiate<Unit, short, IShooter?>
{
    private ClientDamageType m_deathType;
    private IShooter? m_shooter;

    public void Initiate(Unit unit, short deathType, IShooter? shooter) => (UnitId, m_deathType, m_shooter) = (unit.Id, (ClientDamageType)deathType, shooter);

    public override void Destroy() => m_shooter = null;

    protected override void Apply(ClientUnit unit)
    {
        try
        {
            MarkHelpers.RemoveEntityMark(UnitId);
            if (BattleEntityUtils.IsOwnEntity(unit))
                SignalLoss(unit);
            else if (!BattleEntityUtils.IsAllyEntity(unit))
                Voices.TryPlayEnemyDestroyedVoice(unit, m_shooter);
        }
        finally
        {
            unit.Kill(m_deathType);
        }
    }

    private void SignalLoss(ClientUnit unit)
    {
        var hud = Screen.GUIBattleDispatcher.GUI2D;
        hud.BattleIndicators.ControlPoints.Blink();
        if (unit.Group is { } group)
            hud.ButtonGroup[group.Index - 1].Blink();
        if (m_shooter is Mine)
            Screen.MinimapRenderer.UnitExplodedOnMine(unit);
        if (ClientUnitHelper.IsAircraft(unit))
            Voices.TryPlayAviaHitVoice(unit);
    }
}

public sealed class LCUnitErase : PlainUnitCommand
{
    public override void Create() => IsExecutionSingleAndLast = true;

    protected override void Apply(ClientUnit unit)
    {
        unit.Free();
        BattlePrefabHelper.DestroyUnit(unit);
    }
}

public sealed class LCUnitHealthChanged : UnitCommand<int>
{
    protected override void Apply(ClientUnit unit)
    {
        unit.Health = Math.Max(Value, 0);
        ClientBattleContext.UnitHealthChanged = true;
    }
}

public sealed class LCUnitEnergyChanged : UnitCommand<int>
{
    public override void Initiate(Unit unit, int energy)
    {
        base.Initiate(unit, energy);
        if (energy < 0)
            SCDebug.Error("LCUnitEnergyChanged::Invalid energy value", new ClientEventPairList { { CEParamNameI.Value, energy } });
    }

    protected override void Apply(ClientUnit unit) => unit.Energy = Value;
}

public sealed class LCUnitTransferToSide : UnitCommand, IInitiate<Unit, BattleSide>
{
    private int m_toSideId;
    private UnitType m_prototype = null!;

    public void Initiate(Unit unit, BattleSide side) => (UnitId, m_toSideId, m_prototype) = (unit.Id, side.Id, unit.UnType);

    public override void Destroy() => m_prototype = null!;

    protected override void Apply(ClientUnit unit) => unit.TransferToSide(GetSide(m_toSideId), m_prototype);
}

public sealed class LCUnitTransportUpdate : UnitCommand, IInitiate<Unit>
{
    private List<UnitType> m_TransferList = [];

    public void Initiate(Unit unit) => (UnitId, m_TransferList) = (unit.Id, unit.TransferList.ConvertAll(passenger => passenger.UnitType));

    protected override void Apply(ClientUnit unit) => unit.TransportUpdate(m_TransferList);
}
