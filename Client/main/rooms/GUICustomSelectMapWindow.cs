/*
 * Lets the user pick a map, and in a custom room also the kind of room, from tiles cloned from
 * hidden templates. GUIMapChoice builds the map tiles and marks one; a tile's click goes to the
 * window's OnMapChange, which marks it and calls the m_action given to Show.
 * GUICustomSelectMapWindow adds tabs for the kinds and refuses those too small for the number of
 * people. It keeps the tab being viewed apart from the kind last chosen, so looking around changes
 * nothing until a map is clicked. Throughout, a null mission stands for the choice of chance.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

using static GUICustomWindow;

/// <summary>A map to choose, or the choice of chance.</summary>
public sealed class GUICustomWindowSMapItem : SceneComponent
{
    private const string BeginnerText = "入门电脑", EasyText = "简单电脑", NormalText = "普通电脑";

    [FromTemplate] private BattlefieldPicture m_texture = null!;
    [FromTemplate] private UILabel m_label = null!, m_type_name = null!;
    [FromTemplate] private SceneObject m_boder = null!;

    private Action<MissionDescription?>? m_onMapChange;
    private MissionDescription? m_missionDes;

    /// <summary>
    /// Only 0, 1 and 2 have a text of their own; all other values fall to the last arm.
    /// </summary>
    public static string GetDifficultByXp(int xp) => FixedTexts.Get(xp switch { 0 => BeginnerText, 1 => EasyText, 2 => NormalText, _ => "" });

    public void InitData(MapType type, MissionDescription? m, Action<MissionDescription?> OnMapChange)
    {
        (m_missionDes, m_onMapChange, m_type_name.Text) = (m, OnMapChange, GetMapTypeVSName(type));
        m_label.Text = m == null ? FixedTexts.Get(GUICustomWindow.Random) : ClientMainContext.LocalizationContext.GetLocalizedMission(m).Name;
        // Gets null for the choice of chance, so Show must accept it.
        m_texture.Show(m);
        // A tile starts unmarked; Mark is called once the whole list is built.
        HideClick();
    }

    public MissionDescription? GetMapMissionDes() => m_missionDes;

    public void ClickDown() => m_onMapChange?.Invoke(m_missionDes);

    public void ShowClick() => m_boder.SetActive(true);

    public void HideClick() => m_boder.SetActive(false);
}

/// <summary>A kind of room to choose from. One that the people in the room don't fit into is dark.</summary>
public class GUICustomWindowSTypeItem : SceneComponent
{
    [FromTemplate] private UILabel m_label = null!;
    [FromTemplate] private UIToggle m_toggle = null!;
    [FromTemplate] private SceneObject m_dark_sp = null!;
    [FromTemplate] private Color normal_color, active_color;

    private Action<GUICustomWindowSTypeItem>? m_action;
    private MapType m_type;

    public void initData(MapType t, Action<GUICustomWindowSTypeItem> action) => (m_type, m_action, m_label.Text) = (t, action, GetMapTypeName(t));

    public void OnClick() => m_action?.Invoke(this);

    /// <summary>
    /// Only moves the toggle, whose change recolours the label. It doesn't call m_action, so the
    /// window can select a tab from inside its own click handler without a loop.
    /// </summary>
    public void OnTabSelect() => m_toggle.Value = true;

    public void ShowDark() => m_dark_sp.SetActive(true);

    public void HideDark() => m_dark_sp.SetActive(false);

    public MapType GetMapType() => m_type;

    protected override void OnCreated()
    {
        // The click and the toggle are handled apart: the click asks the window, which may refuse,
        // while the toggle only governs the look.
        PointerListener.Of(SceneObject).Click += _ => OnClick();
        m_toggle.Changed += () =>
        {
            if (m_toggle.Value)
                OnActivated();
            else
                OnDeactivated();
        };
    }

    protected virtual void OnActivated() => m_label.Color = active_color;

    protected virtual void OnDeactivated() => m_label.Color = normal_color;
}

/// <summary>A list of maps in which one may be marked. The room's page asks the server for what is chosen.</summary>
public abstract class GUIMapChoice : SceneComponent
{
    /// <summary>
    /// Holds just the tiles now in the grid; ShowMaps destroys and replaces them all.
    /// </summary>
    protected readonly List<GUICustomWindowSMapItem> m_SMapItems = [];

    [FromTemplate] private GUICustomWindowSMapItem m_mapItem = null!;
    [FromTemplate] private UIScrollView m_SMapItemScr = null!;
    [FromTemplate] private UIGrid m_SMapItemGrid = null!;

    protected Action<MapType, MissionDescription?>? m_action { get; set; }

    public virtual void CloseMap() => SceneObject.SetActive(false);

    /// <summary>
    /// The template stays hidden and serves only for cloning.
    /// </summary>
    protected override void OnCreated() => m_mapItem.SetActive(false);

    protected override void OnEnabled() => AudioHelper.PlaySound(AudioFile.PanelTransition.Int_transition1);

    protected void ShowMaps(MapType type, IEnumerable<MissionDescription?> missions, Action<MissionDescription?> onChosen)
    {
        m_SMapItems.ForEach(item => SceneObject.Destroy(item.SceneObject));
        // Cleared along with the destroyed tiles, so that Mark doesn't touch them.
        m_SMapItems.Clear();
        foreach (var mission in missions)
        {
            var item = LoomTools.AddChild(m_SMapItemGrid.SceneObject, m_mapItem.SceneObject)!.GetComponent<GUICustomWindowSMapItem>()!;
            // Needed because the clone comes from a hidden template.
            item.SetActive(true);
            item.InitData(type, mission, onChosen);
            m_SMapItems.Add(item);
        }
        // Laid out once all the tiles are in, and only then is the scroll put back to its start.
        m_SMapItemGrid.Reposition();
        m_SMapItemScr.ResetPosition();
    }

    protected void Mark(MissionDescription? mission)
    {
        foreach (var item in m_SMapItems)
        {
            // Null marks the tile for chance, whose mission is null; in a list without that tile
            // it marks nothing.
            if (item.GetMapMissionDes() == mission)
                item.ShowClick();
            else
                item.HideClick();
        }
    }
}

/// <summary>The choice of the room's kind and map.</summary>
public sealed class GUICustomSelectMapWindow : GUIMapChoice
{
    private readonly List<GUICustomWindowSTypeItem> m_STypeItems = [];

    [FromTemplate] private GUICustomWindowSTypeItem m_typeItem = null!;
    [FromTemplate] private UIGrid m_SMapTypeItemGrid = null!;

    /// <summary>
    /// m_type is the kind of the last choice, m_temptype the kind of the tab being viewed. They
    /// differ while the user looks at other tabs.
    /// </summary>
    private MapType m_type, m_temptype;
    private MissionDescription? current_mission;
    private int m_count = 1;
    /// <summary>
    /// tempRandom is kept beside current_mission because Show can be given a mission together with
    /// random; the mark then goes to chance.
    /// </summary>
    private bool m_obIsOpen, tempRandom;

    public MissionDescription? GetCurrentMission => current_mission;

    public void Show(MapType type, int roomCount, MissionDescription? m, bool random, Action<MapType, MissionDescription?> onMapSelect, CustomType showType, bool obIsOpen)
    {
        m_action = onMapSelect;
        // Both start equal, so the first tab opened is the chosen kind and its map gets marked.
        // The fields must be set before ShowTypes, which reads them.
        m_type = m_temptype = type;
        (current_mission, m_count, tempRandom, m_obIsOpen) = (m, roomCount, random, obIsOpen);
        SceneObject.SetActive(true);
        ShowTypes(showType switch { CustomType.bot => bot_map_types, CustomType.pvp => pvp_map_types, CustomType.cl => cl_map_types, _ => [] });
    }

    public void UpdatePlayerCount(int count)
    {
        m_count = count;
        // Only the darkening is renewed; the open tab stays as it is, even if its kind no longer
        // fits.
        m_STypeItems.ForEach(ShowWhetherItFits);
    }

    public void showTip(string text) => MainUI.Say(FixedTexts.Get(text));

    public override void CloseMap()
    {
        // Closing a window that isn't open would otherwise be tracked as a click.
        if (!SceneObject.ActiveSelf)
            return;
        base.CloseMap();
        Track("panel_close_change_map_click");
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_typeItem.SetActive(false);
    }

    private void ShowTypes(MapType[] types)
    {
        m_STypeItems.ForEach(item => SceneObject.Destroy(item.SceneObject));
        m_STypeItems.Clear();
        foreach (var type in types)
        {
            var item = LoomTools.AddChild(m_SMapTypeItemGrid.SceneObject, m_typeItem.SceneObject)!.GetComponent<GUICustomWindowSTypeItem>()!;
            item.SetActive(true);
            item.initData(type, OnMapTypeChange);
            ShowWhetherItFits(item);
            m_STypeItems.Add(item);
        }
        m_SMapTypeItemGrid.Reposition();
        // Opens the chosen kind through the same path as a click, so this is tracked too. If the
        // kind isn't among the tabs, none is opened.
        m_STypeItems.FindAll(item => item.GetMapType() == m_type).ForEach(OnMapTypeChange);
    }

    /// <summary>Why the people in the room are too many for that kind, or null.</summary>
    private string? WhyNot(MapType type) => type switch
    {
        <= MapType.Map1V1BOT when m_count >= (m_obIsOpen ? 6 : 3) => m_obIsOpen ? "房间人数大于5,请选择2v2或者3v3地图!" : "房间人数大于2,请选择2v2或者3v3地图!",
        MapType.Map2V2 or MapType.Map2V2BOT when m_count >= (m_obIsOpen ? 8 : 5) => m_obIsOpen ? "房间人数大于7,请选择3v3地图!" : "房间人数大于4,请选择3v3地图!",
        _ => null,
    };

    private void ShowWhetherItFits(GUICustomWindowSTypeItem item)
    {
        // Without observers, kinds up to Map1V1BOT are refused from 3 people and the two 2v2 kinds
        // from 5; with m_obIsOpen the limits are 6 and 8. The first test compares enum values, so
        // the order of MapType matters.
        if (WhyNot(item.GetMapType()) != null)
            item.ShowDark();
        else
            item.HideDark();
    }

    private void OnMapTypeChange(GUICustomWindowSTypeItem tab)
    {
        // Asked anew on each click, as m_count may have changed since the tabs were built.
        string? problem = WhyNot(tab.GetMapType());
        if (problem == null)
        {
            m_temptype = tab.GetMapType();
            ShowMapsOfType();
        }
        else
            showTip(problem);
        // After a refusal m_temptype is still the former kind, so this puts the toggle back on the
        // tab whose maps are shown.
        m_STypeItems.FindAll(item => item.GetMapType() == m_temptype).ForEach(item => item.OnTabSelect());
        // Kinds other than the four named here share the last name. The kind clicked is reported,
        // even when it was refused.
        string name = tab.GetMapType() switch
        {
            MapType.Map1V1JF => "panel_jf_1v1_tab_click",
            MapType.Map1V1ZL => "panel_zl_1v1_tab_click",
            MapType.Map1V1YX => "panel_yx_1v1_tab_click",
            MapType.Map1V1BOT => "panel_robot_tab_click",
            _ => "panel_jf_2v2_tab_click",
        };
        Track(name, problem == null ? "yes" : "no");
    }

    private void ShowMapsOfType()
    {
        var missions = GetAllMapsByType(m_temptype);
        if (missions.Count == 0)
            SCDebug.Error("GUICustomSelectMapWindow missions.Count == 0");
        // The tile for chance comes first, but is left out when there are no maps to draw from.
        ShowMaps(m_temptype, missions.Count == 0 ? [] : missions.Prepend(null), OnMapChange);
        // Under another kind's tab nothing is marked, since the current choice doesn't belong
        // there.
        if (m_type == m_temptype)
            Mark(tempRandom ? null : current_mission);
    }

    private void OnMapChange(MissionDescription? mission)
    {
        // Tracked before the check, so refused clicks are counted as well.
        Track("panel_map_select_click", mission?.Id.ToString() ?? "random");
        // People may have come in since the tab was opened, so its earlier check isn't enough.
        if (WhyNot(m_temptype) is { } problem)
        {
            showTip(problem);
            return;
        }
        (current_mission, m_type, tempRandom) = (mission, m_temptype, mission == null);
        // Marked at once, before m_action is called and without waiting for any answer.
        Mark(mission);
        m_action?.Invoke(m_type, mission);
    }
}

/// <summary>The choice among the missions of a mode of the play hall.</summary>
public sealed class GUIPlayHallSelectMapWindow : GUIMapChoice
{
    /// <param name="view">Without the choice of chance.</param>
    public void Show(bool view, List<MissionDescription> missions, Action<MapType, MissionDescription?> onMapSelect)
    {
        m_action = onMapSelect;
        SceneObject.SetActive(true);
        // Chance is offered only when there is something to choose: with one mission, or when only
        // viewing, the list is shown as it is; with three missions there are four tiles.
        ShowMaps(MapType.MapConfig, view || missions.Count < 2 ? missions : missions.Prepend<MissionDescription?>(null), OnMapChange);
    }

    public void ShowTips(string text) => MainUI.Say(FixedTexts.Get(text));

    private void OnMapChange(MissionDescription? mission)
    {
        // No check of the number of people here, unlike in the custom room's window; the kind
        // passed on is MapConfig each time.
        Mark(mission);
        m_action?.Invoke(MapType.MapConfig, mission);
    }
}
