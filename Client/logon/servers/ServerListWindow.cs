/*
 * Shows the servers in tabs, hands the clicked one to the action that Show was given, and closes.
 * The lists come from ServerListHelper, so initServerData must have run before. ServersOf alone
 * decides what a tab holds; the tab group calls back to OnTabRefresh for a button's label and to
 * OnTabChange for the rows. The rows are reused from tab to tab, and ServerEntity fills each one
 * anew.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.platform;

/// <summary>All servers in tabs: the player's own, the recommended ones, then pages of ten.</summary>
public class ServerListWindow : SceneComponent
{
    internal const int OwnTab = 0;
    private const string ZonesText = "{0}区-{1}区";

    private const int RecommendedTab = 1;
    /// <summary>
    /// Also the number of tabs that stand before the pages, which is how Show uses it.
    /// </summary>
    private const int FirstPageTab = 2;
    private const int PageSize = 10;

    [FromTemplate] private TabBtnGroup m_tabBtn = null!;
    [FromTemplate] private ServerEntity m_entry = null!;
    [FromTemplate] private UIGrid m_grid = null!;
    [FromTemplate] private UIScrollView m_src = null!;
    [FromTemplate] private SceneObject m_labelNothing = null!;

    /// <summary>
    /// Rows made so far, by their place in the grid. The list only grows; rows that a tab doesn't
    /// need are hidden.
    /// </summary>
    private readonly List<ServerEntity> m_gameObjects = [];
    private Action<JsonObject>? m_actionCall;

    /// <summary>The list as the logon has fetched it last.</summary>
    public static string m_server_list_content { get; set; } = "";

    public void Show(Action<JsonObject> onChosen)
    {
        SceneObject.SetActive(true);
        m_actionCall = onChosen;
        // Rounds the pages up: 23 servers give 2 + 32 / 10 = 5 tabs, 20 give 2 + 29 / 10 = 4, and
        // none leave just the first two.
        var tabs = FirstPageTab + (ServerListHelper.GetServerList().Count + PageSize - 1) / PageSize;
        // A new player has no servers of his own to look at.
        m_tabBtn.InitTabs(tabs, Enumerable.Range(OwnTab, tabs).FirstOrDefault(tab => ServersOf(tab).Any()), OnTabChange, OnTabRefresh);
    }

    public void Hide() => SceneObject.SetActive(false);

    /// <summary>
    /// Tab 3 skips ten servers and takes the next ten. The last page may hold fewer.
    /// </summary>
    private static IEnumerable<JsonObject> ServersOf(int tab) => tab switch
    {
        OwnTab => ServerListHelper.GetMYLoginServerList(),
        RecommendedTab => ServerListHelper.GetServerList().Where(server => server.IsRecommended),
        _ => ServerListHelper.GetServerList().Skip((tab - FirstPageTab) * PageSize).Take(PageSize),
    };

    private static void OnTabRefresh(UIButton button, int tab)
    {
        // Tab 3 gives 10 and so the label "11区-20区". A last page that isn't full is still labelled
        // with all ten numbers. For the first two tabs the value is negative and isn't used.
        var before = (tab - FirstPageTab) * PageSize;
        UIHelper.SetBtnSelectColor(button, false, "Tab");
        UIHelper.SetChildText(button, "Label", tab switch
        {
            OwnTab => FixedTexts.Get("我的服务器"),
            RecommendedTab => FixedTexts.Get("推荐服务器"),
            _ => FixedTexts.Format(ZonesText, before + 1, before + PageSize),
        });
    }

    private void OnTabChange(UIButton previous, UIButton current, int tab, bool isFirst)
    {
        UIHelper.SetBtnSelectColor(previous, false, "Tab");
        UIHelper.SetBtnSelectColor(current, true, "Tab");
        // All rows are hidden first, then CreateEntity shows those it fills; otherwise a short tab
        // would keep the surplus rows of a longer one.
        m_gameObjects.ForEach(entry => entry.SceneObject.SetActive(false));
        m_labelNothing.SetActive(!ServersOf(tab).Any());
        // The number is the server's place in the whole list, not in this tab, so it is the same
        // in every tab and in SelectServerWindow.
        foreach (var (index, server) in ServersOf(tab).Index())
            CreateEntity(index, server, tab, ServerListHelper.GetSerIndexByData(server));
        // Has to wait until the rows of this tab are shown and filled.
        m_grid.Reposition();
        m_src.ResetPosition();
    }

    private ServerEntity CreateServerTab()
    {
        m_gameObjects.Add(SceneObject.Clone(m_entry, m_grid.Transform, false));
        return m_gameObjects[^1];
    }

    private void CreateEntity(int entityIndex, JsonObject server, int typeIndex, int serIndex)
    {
        // Indexes come in order from 0, so at most one row is missing at a time and a new one
        // lands exactly at entityIndex.
        var entry = entityIndex < m_gameObjects.Count ? m_gameObjects[entityIndex] : CreateServerTab();
        entry.SceneObject.SetActive(true);
        entry.InitData(server, typeIndex, serIndex);
        // Assigned, not added: a reused row must forget the server that it stood for before.
        PointerListener.Of(entry.SceneObject).Click = _ =>
        {
            m_actionCall.SCSafeInvoke(server);
            Hide();
        };
    }
}

/// <summary>A row of the server list. Among the player's own servers it also tells who he is there.</summary>
public class ServerEntity : SceneComponent
{
    [FromTemplate] private UISprite m_state_flag = null!;
    [FromTemplate] private UILabel m_server_zone = null!;
    [FromTemplate] private UILabel m_server_name = null!;
    [FromTemplate] private UILabel m_lastLogin = null!;
    [FromTemplate] private UILabel m_name = null!;
    [FromTemplate] private UILabel m_lv = null!;

    // The places of zone and name: in the upper of two lines, or in the only one.
    [FromTemplate] private Vector3 top1;
    [FromTemplate] private Vector3 middle1;
    [FromTemplate] private Vector3 top2;
    [FromTemplate] private Vector3 middle2;

    /// <param name="typeIndex">The tab that shows the row.</param>
    /// <param name="serIndex">The zone's number.</param>
    public void InitData(JsonObject server, int typeIndex, int serIndex)
    {
        var isOwn = typeIndex == ServerListWindow.OwnTab;
        m_state_flag.SpriteName = server.StateSprite;
        m_server_zone.Text = string.Format(ServerListHelper.ZoneFormat(""), serIndex);
        m_server_name.Text = server.Text("name");
        (m_server_zone.Transform.LocalPosition, m_server_name.Transform.LocalPosition) = isOwn ? (top1, top2) : (middle1, middle2);
        // The player's own servers are sorted latest first, so only the first row gets the mark.
        // Testing isOwn first keeps the index from being read in other tabs, where that list may
        // be empty.
        m_lastLogin.SceneObject.SetActive(isOwn && server == ServerListHelper.GetMYLoginServerList()[0]);
        // Cleared in the other tabs, since the row may have shown one of the player's own servers
        // before.
        m_name.Text = isOwn ? server.Text("profileName") : "";
        m_lv.Text = isOwn ? FixedTexts.Format("等级{0}", server.Text("rankId")) : "";
    }
}
