namespace com.stonecrow.vyr.scenes.battle.effects;

/// <summary>Says of a weapon's flare where it is shown.</summary>
public class FireTemplateSetting : SceneComponent
{
    /// <summary>At the target instead of the muzzle.</summary>
    [FromTemplate] public bool createOnTarget;
}
