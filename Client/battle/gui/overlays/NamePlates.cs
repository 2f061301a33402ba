/*
 * Draws a frame with a slanting line and a name around things of the battlefield. The base class
 * sizes and places these parts in Place, which the two subclasses call from OnLateUpdate so that
 * the plate follows the camera and its target. The plate of a flag stays; the info panel switches
 * itself off when its clip or time is over or its target is gone.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>A frame around a thing of the battlefield, with a slanting line to its name.</summary>
public abstract class GUIBattleNamePlate : SceneComponent
{
    private const int FrameSize = 80, FrameFlattening = 15, LineOverlap = 4;

    [FromTemplate] protected UILabel m_labelName = null!;
    [FromTemplate] private UISprite m_spriteBorder = null!;
    [FromTemplate] private UISprite m_spriteLine = null!;
    [FromTemplate] private Transform m_transformPlate = null!;

    protected Transform? m_entityTransform;

    /// <summary>
    /// The line is the diagonal of a square with half the frame's size. At scale and factor 1 the
    /// size is 80, the frame 80 by 65, the plate sits at 40, 40 and the line is 56 + 4 = 60 long.
    /// </summary>
    protected void Place(Vector3 position, float sizeFactor)
    {
        int size = (int)(Hud.Screen.ContextMenuScaleUpdater.GetScale() * sizeFactor * FrameSize), half = size / 2;
        Transform.Position = position;
        (m_spriteBorder.Width, m_spriteBorder.Height) = (size, size - FrameFlattening);
        m_spriteLine.Width = (int)MathF.Sqrt(2 * half * half) + LineOverlap;
        m_transformPlate.LocalPosition = new(half, half, 0);
    }
}

public class GUIBattleFlagContextMenuUpdater : GUIBattleNamePlate
{
    public void Initiate(ClientFlag flag)
    {
        m_entityTransform = flag.TransformCache;
        m_labelName.Text = Texts.Get(flag.NameId);
        m_labelName.SceneObject.SetActive(true);
    }

    protected override void OnLateUpdate()
    {
        if (m_entityTransform != null)
            Place(Hud.ToInterface(m_entityTransform.Position), 1);
    }
}

/// <summary>Names the unit or building that was tapped, until its clip ends.</summary>
public class GUIBattleEntityInfoPanel : GUIBattleNamePlate
{
    private const int LevelText = 400;
    /// <summary>
    /// Upper limit for a clip that is still playing by then.
    /// </summary>
    private const float LongestSeconds = 5;

    /// <summary>
    /// Factors by the building's width in cells; from 3 cells on the factor is 1. A width of 2 thus
    /// gives 2 * 1.1 = 2.2, and a width of 3 gives 3.
    /// </summary>
    private static readonly float[] m_scales = [1.4f, 1.1f, 1.1f];

    [FromTemplate] private ClipPlayer m_animation = null!;

    private Vector3? m_entityPos;
    private float m_scaleFactor, m_endTime;

    public void Initiate(ClientUnit unit) => Show(unit.TransformCache, unit.PrefabSettings.SelectionScale, Texts.Get(unit.Prototype.Name));

    /// <summary>
    /// The level is added only for types with more than one level, and counts from 1 in the text.
    /// </summary>
    public void Initiate(ClientBuilding building)
    {
        BuildingType type = building.Prototype;
        string name = Texts.Get(type.Name);
        Show(building.TransformCache, type.W * (type.W < m_scales.Length ? m_scales[type.W] : 1),
            type.Levels.Count > 1 ? $"{name} {Texts.Get(LevelText)} {building.VisibleUpgradeLevel + 1}" : name);
    }

    public void Show(Transform target, float scaleFactor, string text) => Show(target, null, scaleFactor, text);

    /// <param name="position">In the interface.</param>
    public void Show(Vector3 position, float scaleFactor, string text) => Show(null, position, scaleFactor, text);

    protected override void OnLateUpdate()
    {
        // A target that is gone or inactive leaves only m_entityPos, which is null when the panel
        // was opened for a target, so the panel closes. Opened for a fixed position, it stays
        // there until the time is over.
        bool isFollowing = m_entityTransform != null && m_entityTransform.SceneObject.ActiveInHierarchy;
        Vector3? position = isFollowing ? Hud.ToInterface(m_entityTransform!.Position) : m_entityPos;
        if (position != null && m_animation.IsPlaying() && Clock.Time < m_endTime)
            Place(position.Value, m_scaleFactor);
        else
        {
            m_entityTransform = null;
            SceneObject.SetActive(false);
        }
    }

    /// <summary>
    /// The public overloads pass either a target or a position and null for the other, which also
    /// clears what an earlier call left. Stop comes before Play for the case that the clip of an
    /// earlier tap is still running.
    /// </summary>
    private void Show(Transform? target, Vector3? position, float scaleFactor, string text)
    {
        (m_entityTransform, m_entityPos, m_scaleFactor, m_endTime) = (target, position, scaleFactor, Clock.Time + LongestSeconds);
        m_labelName.Text = text;
        SceneObject.SetActive(true);
        m_animation.Stop();
        m_animation.Play();
    }
}
