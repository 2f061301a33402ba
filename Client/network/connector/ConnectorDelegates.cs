namespace com.stonecrow.ember.network;

public delegate void RequestFailedDelegate(ConnectorStateErrors error);

public delegate void CSLoginFailedDelegate(ConnectorStateErrors error, LoginAnswer? answer);

public delegate void ResourceLoadFailedDelegate(ConnectorStateErrors error, string[] urls);

public delegate void ResourceLoadCompletedDelegate(object? data, string url);

/// <summary>Whether a downloaded text is what was wanted; then with what was read from it.</summary>
public delegate bool ResourceLoadTestDelegate(string content, string url, out object? data);
