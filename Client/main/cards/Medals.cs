/*
 * Shows medals, from a single place up to the full collection of a player or clan.
 * GUIMainMedalsList fills rows of GUIMainMedal places, which it creates when needed and hides
 * rather than destroys when there are too many. GUIMainMedalsListShort picks three medals and
 * hands them to the same row logic, adding totals and a button to see more. GUIMainMedalsSubPanel
 * and GUIMainProfileAwards each wrap a list with a header and can be shown and hidden.
 */
namespace com.stonecrow.vyr.scenes.main.gui.profile;

/// <summary>A place for a medal, filled or empty. A click says what it is called.</summary>
public sealed class GUIMainMedal : SceneComponent
{
    /// <summary>
    /// Sorts as text before the "09_medal_" names that Draw gives to filled places. There weight
    /// and id are padded to four digits, so that text order agrees with number order up to 9999:
    /// weight 12 and id 34 give "09_medal_00120034".
    /// </summary>
    private const string EmptyName = "08_empty";
    private const float PictureScale = 0.78f;

    [FromTemplate] private SceneObject m_filledPart = null!, m_emptyPart = null!, m_countGo = null!;
    [FromTemplate] private UISprite m_spriteBar = null!, m_spriteMedal = null!, m_spritePic = null!;
    [FromTemplate(Optional = true)] private UISprite? m_spriteLeague;
    [FromTemplate] private UILabel m_count = null!;
    private MedalType? m_medal;

    /// <summary>
    /// Null makes an empty place. The number appears only from two on, since the pattern fails for
    /// null as well as for an amount of 1.
    /// </summary>
    public void Initiate(Medal? medal)
    {
        Draw(medal?.MedalType);
        m_countGo.SetActive(medal is { Amount: > 1 });
        m_count.Text = medal?.Amount.ToString() ?? "";
    }

    /// <summary>The medal itself, not one that somebody holds.</summary>
    public void InitiateType(MedalType? medal)
    {
        Draw(medal);
        m_countGo.SetActive(false);
        // The league sprite is optional in the template, so it may be missing. It is switched off
        // here because a mere type belongs to nobody.
        if (m_spriteLeague != null)
            Utils.SetUIEnable2(m_spriteLeague.Transform, false);
    }

    public void OnClick()
    {
        if (m_medal != null)
            MainUI.Hint(Texts.Expand(m_medal.Name));
    }

    private static void DrawPicture(UISprite sprite, string? name)
    {
        // A medal without a picture name gets a single space, so the sprite isn't given null.
        sprite.SpriteName = name ?? " ";
        GUIUtils.ResizeSprite(sprite, PictureScale);
    }

    private void Draw(MedalType? medal)
    {
        // Set before the early return below, so that a reused place which is now empty forgets its
        // old medal and OnClick stays silent.
        m_medal = medal;
        m_filledPart.SetActive(medal != null);
        m_emptyPart.SetActive(medal == null);
        // Tables sort by name.
        SceneObject.Name = medal == null ? EmptyName : $"09_medal_{medal.Weight:0000}{medal.Id:0000}";
        if (medal == null)
            return;
        DrawPicture(m_spriteBar, medal.IconBar);
        DrawPicture(m_spriteMedal, medal.IconMedal);
        DrawPicture(m_spritePic, medal.IconPic);
    }
}

/// <summary>Rows of three medals, of players and of clans alike; the last row is filled up with empty places.</summary>
public class GUIMainMedalsList : SceneComponent
{
    private const int RowLength = 3;

    [FromTemplate] private SceneObject m_medalPrefab = null!;
    [FromTemplate] private UILayout m_table = null!;
    private readonly List<GUIMainMedal> m_items = [];

    /// <summary>
    /// Null leaves the list as it is, while an empty list is drawn as one row of empty places.
    /// </summary>
    public void UpdateList(IReadOnlyList<Medal>? medals)
    {
        if (medals != null)
            Show(medals);
    }

    protected void Show(IReadOnlyList<Medal> medals)
    {
        // Rounds up to full rows, with one row at least: 0 medals give 3 places, 3 give 3, and 4
        // give (4 + 2) / 3 = 2 rows, so 6.
        var places = Math.Max((medals.Count + RowLength - 1) / RowLength, 1) * RowLength;
        for (var index = 0; index < places; index++)
            PreInitiateItem(index).Initiate(index < medals.Count ? medals[index] : null);
        // Places left from a longer list are only hidden, and PreInitiateItem brings them back
        // when they are needed again.
        foreach (var surplus in m_items.Skip(places))
            surplus.SetActive(false);
        // Comes last, when the names and the visibility of the places are settled.
        m_table.Reposition();
    }

    protected override void OnCreated() => m_medalPrefab.SetActive(false);

    /// <summary>
    /// Expects indexes that rise from 0 without a gap: one equal to the count adds a place, a
    /// greater one would fail at the access below.
    /// </summary>
    private GUIMainMedal PreInitiateItem(int index)
    {
        if (index == m_items.Count)
            m_items.Add(LoomTools.AddChild(m_table.SceneObject, m_medalPrefab)!.GetComponent<GUIMainMedal>()!);
        // Needed for new and old places alike: the prefab is switched off, and an old place may
        // have been hidden as surplus.
        m_items[index].SetActive(true);
        return m_items[index];
    }
}

/// <summary>The three heaviest medals, how many there are of each value, and the way to all of them.</summary>
public sealed class GUIMainMedalsListShort : GUIMainMedalsList
{
    private const int CountText = 1824, Values = 4;

    [FromTemplate] private UILabel m_medalsCount = null!;
    [FromTemplate] private GUIMainActionButton m_button = null!;
    [FromTemplate] private SceneObject m_places = null!, m_nothing = null!;

    /// <param name="IgnoreZero">Says where medals come from to whoever has none.</param>
    public void UpdateList(IReadOnlyList<Medal>? medals, Action onMoreClick, bool IgnoreZero = false)
    {
        // Null hides the whole block in any case; an empty list hides it unless IgnoreZero is set.
        var isShown = medals != null && (medals.Count > 0 || IgnoreZero);
        SceneObject.SetActive(isShown);
        if (!isShown)
            return;
        m_places.SetActive(medals!.Count > 0);
        m_nothing.SetActive(medals.Count == 0);
        // At most three medals are passed, so the base class draws exactly one row.
        Show(MakeTop3List(medals));
        m_button.Show(onMoreClick);
        FillCount(medals);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_button.ShowHidden();
    }

    /// <summary>Of equal ones the later.</summary>
    private static List<Medal> MakeTop3List(IReadOnlyList<Medal> medals)
    {
        // Holds the medals in the order they came, not by weight. Weights 5, 1, 3, 3 fill it with
        // 5, 1, 3; the last 3 then pushes out the 1, which leaves 5, 3, 3.
        List<Medal> top = [];
        foreach (var medal in medals)
        {
            if (top.Count == 3)
            {
                var lightest = top.MinBy(kept => kept.MedalType.Weight)!;
                // Only a lighter medal is passed over. One of equal weight replaces the kept one,
                // which is why the later wins.
                if (medal.MedalType.Weight < lightest.MedalType.Weight)
                    continue;
                top.Remove(lightest);
            }
            top.Add(medal);
        }
        return top;
    }

    /// <summary>
    /// Adds up amounts and not entries, so a medal held three times counts three. The text gets
    /// four totals, for the values 1 to 4 in this order; a medal of another value is in none of
    /// them.
    /// </summary>
    private void FillCount(IReadOnlyList<Medal> medals) => m_medalsCount.Text = Texts.Format(CountText,
        [.. Enumerable.Range(1, Values).Select(value => (object)medals.Where(medal => medal.MedalType.Value == value).Sum(medal => medal.Amount))]);
}

/// <summary>All medals of a player or clan, in place of their card.</summary>
public sealed class GUIMainMedalsSubPanel : SceneComponent, ILocalizable
{
    private const int HeaderText = 912;

    [FromTemplate] private UILabel m_header = null!;
    [FromTemplate] private GUIMainActionButton m_backButton = null!;
    [FromTemplate] private GUIMainMedalsList m_medalsList = null!;

    public void Show(IReadOnlyList<Medal>? medals, Action backAction)
    {
        SceneObject.SetActive(true);
        m_medalsList.UpdateList(medals);
        m_backButton.Show(backAction);
    }

    public void Hide() => SceneObject.SetActive(false);

    public void OnLocalizationChange() => m_header.Text = Texts.Get(HeaderText);

    protected override void OnCreated()
    {
        m_backButton.ShowHidden();
        OnLocalizationChange();
    }
}

/// <summary>All medals of a player's profile.</summary>
public sealed class GUIMainProfileAwards : SceneComponent, ILocalizable
{
    private const int HeaderText = 912;

    [FromTemplate] private UILabel m_labelHeader = null!;
    [FromTemplate] private GUIMainMedalsList m_medalList = null!;
    [FromTemplate] private SceneObject m_emptyHint = null!;
    private PublicProfile? m_profile;

    public void Show(PublicProfile profile)
    {
        SceneObject.SetActive(true);
        m_profile = profile;
        UpdateMedals();
    }

    public void UpdateMedals()
    {
        // True only for a list with at least one medal; a missing profile or a missing list counts
        // as having none, and the hint is shown instead.
        var hasAny = m_profile?.Medals is [_, ..];
        m_medalList.SetActive(hasAny);
        m_emptyHint.SetActive(!hasAny);
        m_medalList.UpdateList(m_profile?.Medals);
    }

    public void Hide() => SceneObject.SetActive(false);

    public void OnLocalizationChange() => m_labelHeader.Text = Texts.Get(HeaderText).ToUpperIgnoreTurkish();

    protected override void OnCreated() => OnLocalizationChange();
}
