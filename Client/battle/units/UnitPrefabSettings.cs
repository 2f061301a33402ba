namespace com.stonecrow.vyr.scenes.battle.entities.components;

/// <summary>How the marks around a unit fit its model.</summary>
public class UnitPrefabSettings : AbstractUnitComponent
{
    [field: FromTemplate] public float SelectionScale { get; private set; } = 1;

    /// <summary>Of the width of its health and energy bars.</summary>
    [field: FromTemplate] public float BarScale { get; private set; } = 1;

    /// <summary>How far above its feet its ring lies.</summary>
    [field: FromTemplate] public float Offset { get; private set; }
}
