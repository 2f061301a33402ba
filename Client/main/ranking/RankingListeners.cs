using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Takes the player into the battle to which the server calls him while its view is shown. Ranked play itself is the scripts'.</summary>
public abstract class BattleEntryListener : SceneComponent
{
    private readonly MessageListeners m_listeners = new();

    protected override void OnEnabled() => m_listeners.Add<GoToBattleNotification>(Enter);

    protected override void OnDisabled() => m_listeners.Clear();

    protected virtual void Enter(GoToBattleNotification ticket) => MainUI.Map.GoToBattle(ticket, 0);
}

public sealed class GUIRanking : BattleEntryListener;

public sealed class PanelMatchMaking : BattleEntryListener;

/// <summary>Tells the server first with whom the player has fought last.</summary>
public sealed class GUIRankingRoom : BattleEntryListener
{
    /// <summary>In the form of a room's seats; positions also count the player himself.</summary>
    public static JsonArray GetOtherPlayers(GoToBattleNotification ticket) => new([..
        from alliance in ticket.Description.AllianceDescriptions
        from seat in alliance.Players.Index()
        where seat.Item.Profile.Id != MainUI.Player.Id
        select Describe(seat.Item, seat.Index + 1)]);

    protected override void Enter(GoToBattleNotification ticket)
    {
        Module.SendLatestPlayers(GetOtherPlayers(ticket));
        base.Enter(ticket);
    }

    private static JsonNode Describe(Player player, int position)
    {
        var profile = player.Profile;
        return new JsonObject
        {
            ["isBot"] = !player.User,
            ["headname"] = profile.Avatar.HeadName,
            ["headFrameId"] = profile.Avatar.HeadFrameId,
            ["profile"] = profile.Id,
            ["fraction"] = profile.Fraction.Id,
            ["head"] = profile.Avatar.Head.Type,
            ["randomFraction"] = false,
            ["rankicon"] = profile.Rank.Icon,
            ["pos"] = position,
            ["rankid"] = profile.Rank.Id,
            ["ready"] = true,
            ["name"] = profile.Name,
        };
    }
}
