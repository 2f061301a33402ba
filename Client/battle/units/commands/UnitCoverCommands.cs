namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

public sealed class LCUnitFogVisibleChanged : UnitCommand<sbyte>
{
    public override void Initiate(Unit unit, sbyte visible) =>
        base.Initiate(unit, visible == Unit.VISIBLE_FALSE && ClientBattleContext.Battle.FogReplay == Battle.FOG_REPLAY_OFF ? Unit.VISIBLE_TRUE : visible);

    protected override void Apply(ClientUnit unit)
    {
        unit.SetFogVisible(ClientBattleContext.GlobalVisible ? ClientUnitVisibleState.Visible : (ClientUnitVisibleState)Value);
        if (Value != Unit.VISIBLE_TRUE || ClientBattleContext.GlobalVisible || BattleEntityUtils.IsAllyEntity(unit))
            return;
        if ((unit.States & ClientUnitStates.FoggerEmit) != 0)
            Voices.TryPlayFogDetectedVoice(unit);
        else if ((unit.States & ClientUnitStates.ShieldEmit) != 0)
            Voices.TryPlayShieldDetectedVoice(unit);
    }
}

public sealed class LCUnitInForestChanged : UnitCommand<bool>
{
    protected override void Apply(ClientUnit unit) => unit.IsInForest = Value && !ClientBattleContext.GlobalVisible;
}

public sealed class LCUnitFoggerOn : UnitCommand<bool>
{
    protected override void Apply(ClientUnit unit)
    {
        unit.FoggerOn(Value);
        if (!BattleEntityUtils.IsAllyEntity(unit))
            Voices.TryPlayFogDetectedVoice(unit);
    }
}

public sealed class LCUnitFoggerOff : PlainUnitCommand
{
    protected override void Apply(ClientUnit unit) => unit.FoggerOff();
}

public sealed class LCUnitFoggerVisibleChanged : UnitCommand<bool>
{
    protected override void Apply(ClientUnit unit) => unit.SetFoggerVisible(Value || ClientBattleContext.GlobalVisible);
}

// The value of these four says whether it is a shield; otherwise it is a buff.
public sealed class LCUnitShieldOn : UnitCommand<bool>
{
    protected override void Apply(ClientUnit unit)
    {
        if (Value)
            unit.ShieldOn();
        else
            unit.BuffOn();
        if (!BattleEntityUtils.IsAllyEntity(unit))
            Voices.TryPlayShieldDetectedVoice(unit);
    }
}

public sealed class LCUnitShieldOff : UnitCommand<bool>
{
    protected override void Apply(ClientUnit unit)
    {
        if (Value)
            unit.ShieldOff();
        else
            unit.BuffOff();
    }
}

public sealed class LCUnitUnderShieldOn : UnitCommand<bool>
{
    protected override void Apply(ClientUnit unit)
    {
        if (Value)
            unit.UnderShieldOn();
        else
            unit.UnderBuffOn();
    }
}

public sealed class LCUnitUnderShieldOff : UnitCommand<bool>
{
    protected override void Apply(ClientUnit unit)
    {
        if (Value)
            unit.UnderShieldOff();
        else
            unit.UnderBuffOff();
    }
}
