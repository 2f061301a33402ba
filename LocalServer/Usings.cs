// The server speaks of all these everywhere.
global using System.Text.Json.Nodes;
global using com.stonecrow.common.logging;
global using com.stonecrow.common.utils;
global using com.stonecrow.vyr.entities;
global using com.stonecrow.vyr.messages;
global using com.stonecrow.vyr.messages.common;
global using LocalServer.Accounts;
global using LocalServer.Content;
global using LocalServer.Storage;
global using LocalServer.Transport;
global using LocalServer.Web;
global using LocalServer.Battles;
global using com.stonecrow.vyr.entities.battle.descriptions;
global using BattlePlayer = com.stonecrow.vyr.entities.battle.descriptions.Player;
global using Player = LocalServer.Accounts.Player;
global using LocalServer.Campaigns;
global using com.stonecrow.vyr.messages.authorization;
global using com.stonecrow.vyr.messages.levels;
