/*
 * Fills three display pieces of a campaign mission: a row of stars, a picture and an objective
 * line. Each waits for its owner to call Show or Initiate, and the objective line also rebuilds
 * its text when the language changes.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

public sealed class MissionStars : SceneComponent
{
    [FromTemplate] private UISprite[] m_star = [];

    public void Show(int earned, int earnedHard = 0)
    {
        // Hard stars are tested first and so cover the normal ones: earned 3 with earnedHard 1
        // gives one hard star, then two normal ones.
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
        // The fallback is loaded again from TexturePath, so a reused widget does not keep the
        // previous mission's picture.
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
        // Kept unexpanded, so that a language change can expand it anew.
        m_description = description;
        SetActive(true);
        m_completed.SetActive(finished);
        OnLocalizationChange();
    }

    public void OnLocalizationChange() => m_labelDescription.Text = Texts.Expand(m_description);
}
