/*
 * Registers the HTTP pages that lead a client to the server: a list with a single entry, the game
 * server's host and port, and the address document in both version folders. The list is made from
 * the accounts at each request, and the game port is asked for anew each time, but the address
 * document is fixed at registration. The remaining pages give constant replies.
 */
using System.Globalization;
using System.Text.Json;
using System.Xml.Linq;

namespace LocalServer.Logon;

/// <summary>What a client asks before it connects: where the servers are and how they fare.</summary>
internal sealed class LogonPages(World world, Func<int> gamePort)
{
    private const string Host = "127.0.0.1";

    /// <summary>Clients look into either, depending on whether they are under review.</summary>
    public static readonly string[] Folders = ["/versionCfg/And/", "/versionCfgAudit/And/"];

    /// <summary>
    /// Read when the object is made, so the world must know its address by then. The game port
    /// comes through a function and may be settled later, up to the first request for /LOGIN.
    /// </summary>
    private readonly Uri address = world.Address;

    public void Register(Requests requests)
    {
        requests.Page("/servers", ListServers);
        requests.Page("/LOGIN", _ => FindGameServer());
        requests.Page("/querySwitch", _ => HttpReply.Json(Array.Empty<object>()));
        // By this one clients know that they can be reached.
        requests.Page("/generate_204", _ => new HttpReply("", Status: 204));
        requests.Page("/log", _ => new HttpReply(""));

        // Made one time and captured by the gs.xml pages of both folders, which therefore always
        // agree.
        string addresses = DescribeAddresses();
        foreach (string folder in Folders)
        {
            requests.Page(folder + "audit.xml", _ => new HttpReply(""));
            requests.Page(folder + "gs.xml", _ => new HttpReply(addresses, "text/xml; charset=utf-8"));
        }
    }

    /// <summary>
    /// The port given for the login server is that of these pages, not the game port; the game port
    /// is told by FindGameServer.
    /// </summary>
    private string DescribeAddresses() => new XElement("gs",
        new XElement("loginServers",
            new XElement("server", new XAttribute("ip", Host), new XAttribute("port", address.Port))),
        new XElement("loginNotice", new Uri(address, "notice")),
        new XElement("serverUrl", new Uri(address, "servers")),
        new XElement("checknameUrl", new Uri(address, "checkname")),
        new XElement("channelIds", "")).ToString();

    private HttpReply ListServers(HttpRequest request)
    {
        string? userId = request.Text("openid");
        // Compares the user id alone, without the kind of identity, so accounts of different kinds
        // may match; the latest login wins. With no match, date, name and rank are empty texts.
        var last = world.Accounts.All.Where(account => account.UserId == userId).MaxBy(account => account.LastLogin);
        return HttpReply.Json(new[]
        {
            new
            {
                id = 1,
                name = "Local",
                state = 1,
                login = true,
                platform = 3,
                channel = "",
                audit = 0,
                type = 4,
                recommend = 1,
                lastLoginDate = last?.LastLogin.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture) ?? "",
                profileName = last?.Profile.Name ?? "",
                rankId = last == null ? "" : world.Content.Profile.RankOf(last.Profile).Id.ToString(CultureInfo.InvariantCulture),
                ip = Host,
                port = address.Port,
            },
        });
    }

    /// <summary>
    /// The inner object is serialized first and then again as a string, so its quotes arrive
    /// escaped and the client has to parse twice.
    /// </summary>
    private HttpReply FindGameServer() => HttpReply.Json(new
    {
        answer = true,
        // Clients expect a text here that holds JSON of its own.
        message = JsonSerializer.Serialize(new
        {
            serverMode = "NORMAL",
            ip = Host,
            port = gamePort(),
            domainName = Host,
            ssIP = Host,
            ssPort = gamePort(),
        }),
    });
}
