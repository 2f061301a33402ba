namespace com.stonecrow.vyr.scenes.main.gui.battle;

public sealed class MissionStars : SceneComponent
{
    [FromTemplate] private UISprite[] m_star = [];

    public void Show(int earned, int earnedHard = 0)
    {
        foreach (var (index, star) in m_star.Index())
            star.SpriteName = index < earnedHard ? "map_missions_stars_hurd" : index < earned ? "map_missions_stars" : "map_missions_stars_empty";
    }
}

/// <summary>Shows what <c>./run pictures</c> has taken of a mission; of one that has no picture, that of the template.</summary>
public sealed class MissionPicture : CroppedPicture
{
    public void Show(MissionDescription? mission)
    {
        var widget = GetComponent<UITexture>()!;
        widget.MainTexture = Assets.Load<Texture2D>($"mission_{mission?.Id}").IsAlive(out var own) ? own : Assets.Load<Texture2D>(widget.TexturePath);
    }
}

public sealed class GUIMainBattleMissionObjective : SceneComponent, ILocalizable
{
    [FromTemplate] private UILabel m_labelDescription = null!;
    [FromTemplate] private SceneObject m_completed = null!;

    private string m_description = "";

    public void SetActive(bool isActive) => SceneObject.SetActive(isActive);

    public void Initiate(string description, int xp, bool finished)
    {
        m_description = description;
        SetActive(true);
        m_completed.SetActive(finished);
        OnLocalizationChange();
    }

    public void OnLocalizationChange() => m_labelDescription.Text = Texts.Expand(m_description);
}

/// <summary>A battle's map from above. It owns the picture, which is painted only when the map changes.</summary>
public sealed class BattlefieldPicture : SceneComponent
{
    private Texture? m_picture;
    private int? m_mapId;

    /// <summary>False when there is nothing to show.</summary>
    public bool Show(MissionDescription? mission)
    {
        if (mission?.Map.Id != m_mapId)
        {
            SceneObject.Destroy(m_picture);
            (m_mapId, m_picture) = (mission?.Map.Id, mission == null ? null : MapBundles.PictureOf(mission.Map));
        }
        GetComponent<UITexture>()!.MainTexture = m_picture;
        this.SetLocalEulerAnglesZ(mission?.MapRotation ?? 0);
        return m_picture != null;
    }

    protected override void OnDestroyed() => SceneObject.Destroy(m_picture);
}
