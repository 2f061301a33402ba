namespace com.stonecrow.vyr.scenes.battle.entities.components;

/// <summary>The wrecks of which one is left by a kind of death; those of <see cref="ClientDamageType.Default"/> serve for all others.</summary>
public sealed class DebrisItem
{
    public ClientDamageType DeathType { get; private set; }

    public SceneObject[] Prefabs { get; private set; } = [];
}
