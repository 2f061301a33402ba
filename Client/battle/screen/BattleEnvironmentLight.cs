/*
 * Puts its three ambient colours into the global render settings when created, and gives back the
 * former ones when destroyed.
 */
namespace com.stonecrow.vyr.scenes.battle;

/// <summary>The light that comes from all around.</summary>
public sealed class BattleEnvironmentLight : SceneComponent
{
    [FromTemplate] public Color SkyColor = Color.White;
    [FromTemplate] public Color EquatorColor = Color.White;
    [FromTemplate] public Color GroundColor = Color.White;

    protected override void OnCreated() => Swap();

    protected override void OnDestroyed() => Swap();

    /// <summary>
    /// An exchange undoes itself: after the first call the fields hold the former colours, so the
    /// second restores them.
    /// </summary>
    private void Swap()
    {
        (RenderSettings.AmbientSky, SkyColor) = (SkyColor, RenderSettings.AmbientSky);
        (RenderSettings.AmbientSides, EquatorColor) = (EquatorColor, RenderSettings.AmbientSides);
        (RenderSettings.AmbientGround, GroundColor) = (GroundColor, RenderSettings.AmbientGround);
    }
}
