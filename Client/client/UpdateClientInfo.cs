namespace com.stonecrow.vyr.client.entities;

/// <summary>The client that the server wants instead of this one, and where to get it.</summary>
public record UpdateClientInfo(string Url, string AvailableVersion, sbyte Status);
