namespace com.stonecrow.vyr.scenes.battle.gui;

public abstract class GUIBattleUpdater : SceneComponent;

/// <summary>Size and place of what the interface draws above the things of the battlefield.</summary>
public class GUIBattleContextMenuScaleUpdater(BattlefieldCamera battlefieldCamera)
{
    private const float FarFrom = 20, Nearest = 9;

    private float m_distance, m_scale = 1;

    /// <summary>About 1 at a distance of 20; slowly less from afar, quickly more from near.</summary>
    public static float ScaleAt(float distance) =>
        (float)(distance >= FarFrom ? 1.26 - 0.1 * Math.Log2(distance - 14) : 2.4 - 0.39 * Math.Log2(MathF.Max(distance, Nearest) - 8));

    /// <summary>Above the middle of the collider's top as the camera sees it.</summary>
    public static Vector3 GetContextMenuPosition(Collider collider)
    {
        Bounds box = collider.Bounds;
        Camera camera = Hud.Screen.BattlefieldCamera.CachedCamera;
        Vector3 min = new(float.MaxValue), max = new(float.MinValue);
        for (int corner = 0; corner < 4; corner++)
        {
            Vector3 pixel = camera.WorldToScreen(box.Center + box.Extents * new Vector3(corner % 2 * 2 - 1, 1, corner / 2 * 2 - 1));
            (min, max) = (Vector3.Min(min, pixel), Vector3.Max(max, pixel));
        }
        return Hud.FromScreen(new((min.X + max.X) / 2, max.Y, 0));
    }

    public float GetScale()
    {
        if (Hud.Changed(ref m_distance, battlefieldCamera.Distance))
            m_scale = ScaleAt(m_distance);
        return m_scale;
    }
}
