/*
 * Lets the host pick kind, map and boosts of a training battle, and shows an invitation's picks to
 * the guest. GUIMainTrainingChoices drives three switchers, whose indices For packs into
 * TrainingBattleWindowParams. For the host, Offer relies on callbacks: filling the type switcher
 * selects its first item, that fills the map switcher, and that in turn updates the picture. For
 * the guest, Show passes no callbacks and sets each value itself.
 */
namespace com.stonecrow.vyr.client.gui.managedwindow;

/// <summary>Whom to invite to what. The numbers are places in the configuration's lists; -1 leaves the choice to chance.</summary>
public sealed record TrainingBattleWindowParams(PublicProfile Profile, int BattleType, int Map, int Boosts);

public enum TrainingBattleSwitcherStatus { Hidden, Locked, Active }

/// <summary>Leafs through a list, round and round; it may begin with an item for chance.</summary>
public sealed class GUIMainTrainingBattleDialogSwitcher : SceneComponent
{
    public const int Random = -1;
    private const int RandomText = 681;
    private const float LockedAlpha = 0.31f;

    [FromTemplate] private UILabel m_header = null!, m_text = null!;
    [FromTemplate] private GUIMainActionButton m_left = null!, m_right = null!;

    private List<string> m_items = [];
    /// <summary>
    /// m_first is -1 with the item for chance and 0 without; m_index runs from m_first to the last
    /// item.
    /// </summary>
    private int m_index, m_first;
    private Action? m_onActiveItemChanged;

    public void PreInitiate(string header, TrainingBattleSwitcherStatus status)
    {
        m_header.Text = header;
        ChangeLockStatus(status);
    }

    public void Initiate(List<MissionDescription> items, bool withRandom, Action? onActiveItemChanged) =>
        AfterInitiate(items.ConvertAll(mission => ClientMainContext.LocalizationContext.GetLocalizedMission(mission).Name), withRandom, onActiveItemChanged);

    public void Initiate(List<int> items, bool withRandom, Action? onActiveItemChanged) =>
        AfterInitiate(items.ConvertAll(Texts.Get), withRandom, onActiveItemChanged);

    public int GetActiveItem() => m_index;

    /// <summary>
    /// Anything outside the range wraps. With three items and m_first at -1, left from -1 asks for
    /// -2 and gets 2, and right from 2 asks for 3 and gets -1. With m_first at 0, -1 selects the
    /// last item instead of chance.
    /// </summary>
    public void SetActiveItem(int index)
    {
        SCDebug.Assert(m_items.Count > 0);
        m_index = index < m_first ? m_items.Count - 1 : index < m_items.Count ? index : m_first;
        m_text.Text = m_index == Random ? Texts.Get(RandomText) : m_items[m_index];
        // Runs even when the index is unchanged, and also during Initiate, after the new items are
        // in place.
        m_onActiveItemChanged?.Invoke();
    }

    public void ChangeLockStatus(TrainingBattleSwitcherStatus status)
    {
        m_text.Alpha = status == TrainingBattleSwitcherStatus.Locked ? LockedAlpha : 1;
        foreach (var (arrow, action) in new (GUIMainActionButton, Action)[] { (m_left, OnLeftClick), (m_right, OnRightClick) })
        {
            if (status == TrainingBattleSwitcherStatus.Active)
                arrow.Show(action);
            else if (status == TrainingBattleSwitcherStatus.Locked)
                arrow.ShowHidden();
            else
                arrow.Hide();
        }
    }

    public void OnLeftClick() => SetActiveItem(m_index - 1);

    public void OnRightClick() => SetActiveItem(m_index + 1);

    private void AfterInitiate(List<string> items, bool withRandom, Action? onActiveItemChanged)
    {
        (m_items, m_first, m_onActiveItemChanged) = (items, withRandom ? Random : 0, onActiveItemChanged);
        SetActiveItem(m_first);
    }
}

/// <summary>Kind, map and boosts of a training battle: chosen by who invites, and shown to the guest.</summary>
public sealed class GUIMainTrainingChoices : SceneComponent
{
    private const int TypeText = 605, MapText = 2117, LockedText = 2119, GuestText = 851;
    private const int Random = GUIMainTrainingBattleDialogSwitcher.Random;

    [FromTemplate] private GUIMainTrainingBattleDialogSwitcher m_typeSwitcher = null!, m_mapSwitcher = null!, m_boostsSwitcher = null!;
    [FromTemplate] private BattlefieldPicture m_mapTexture = null!;
    [FromTemplate] private UILabel m_comment = null!;

    private static SkirmishUserConfiguration Lists => ClientMainContext.SkirmishUserConfiguration;

    private static TrainingBattleSwitcherStatus OwnStatus =>
        ClientMainContext.SaleConfiguration.FirstPackPurchased ? TrainingBattleSwitcherStatus.Active : TrainingBattleSwitcherStatus.Locked;

    /// <summary>
    /// Depends on the type switcher's current item, -1 included, so the configuration needs an
    /// entry for chance as well.
    /// </summary>
    private List<MissionDescription> Maps => Lists.TrainingMissionsByType[m_typeSwitcher.GetActiveItem()];

    public void Offer()
    {
        Prepare(OwnStatus, OnBattleTypeChanged, LockedText);
        m_comment.SetActive(OwnStatus == TrainingBattleSwitcherStatus.Locked);
    }

    public void Show(TrainingBattleInvite invite)
    {
        Prepare(TrainingBattleSwitcherStatus.Hidden, null, GuestText);
        m_comment.SetActive(true);
        // Read while the type switcher still stands at -1, so map is an index into the list kept
        // under -1, the same list that the map switcher then gets. A mission that is null or not
        // found gives -1: the switcher shows chance and the picture gets null.
        var maps = Maps;
        int map = maps.FindIndex(mission => mission.Id == invite.Mission?.Id);
        m_mapSwitcher.Initiate(maps, true, null);
        m_mapSwitcher.SetActiveItem(map);
        m_typeSwitcher.SetActiveItem(invite.MissionType);
        m_boostsSwitcher.SetActiveItem(invite.BoostPreset);
        m_mapTexture.Show(maps.ElementAtOrDefault(map));
    }

    public TrainingBattleWindowParams For(PublicProfile guest) =>
        new(guest, m_typeSwitcher.GetActiveItem(), m_mapSwitcher.GetActiveItem(), m_boostsSwitcher.GetActiveItem());

    private void Prepare(TrainingBattleSwitcherStatus status, Action? onTypeChanged, int commentId)
    {
        m_comment.Text = Texts.Get(commentId);
        m_typeSwitcher.PreInitiate(Texts.Get(TypeText), status);
        m_mapSwitcher.PreInitiate(Texts.Get(MapText), status);
        m_boostsSwitcher.PreInitiate(FixedTexts.Get("#Boosts"), status);
        // Comes after the map switcher's PreInitiate because the callback sets the map's lock
        // again; the other way round, the map could be unlocked while the type is left to chance.
        m_typeSwitcher.Initiate(Lists.MissionTypeNames, true, onTypeChanged);
        m_boostsSwitcher.Initiate(Lists.BoostPresetNames, false, null);
    }

    private void OnBattleTypeChanged()
    {
        // A random type locks the map, which Initiate then sets to chance too. OwnStatus on the
        // other branch keeps the map locked for a player without the first pack.
        m_mapSwitcher.ChangeLockStatus(m_typeSwitcher.GetActiveItem() == Random ? TrainingBattleSwitcherStatus.Locked : OwnStatus);
        m_mapSwitcher.Initiate(Maps, true, OnMapChanged);
    }

    private void OnMapChanged() => m_mapTexture.Show(Maps.ElementAtOrDefault(m_mapSwitcher.GetActiveItem()));
}
