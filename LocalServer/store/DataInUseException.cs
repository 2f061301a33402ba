using System.IO;

namespace LocalServer;

/// <summary>One server at a time may use a data folder.</summary>
public sealed class DataInUseException(string folder) : IOException("Another server is using the accounts in " + folder);
