/*
 * Opens and closes the TCP connection beneath a Network whose queues outlive it. ConnectBegin
 * resolves the host, creates the socket and leaves the rest to ConnectAsync; once connected,
 * StartThreads sets a Receiver and a Sender to work on the one socket. Disconnect, Dispose and a
 * failed attempt all pass through ClearConnection, which returns the state to None, the only state
 * in which ConnectBegin accepts a new attempt. The shared fields change together under
 * connectionLock, and an attempt is known by its result object: once that has left
 * connectionAsyncResult, the attempt no longer counts.
 */
using System.Net;
using System.Net.Sockets;

namespace com.stonecrow.common.network;

/// <summary>Opening and closing.</summary>
public sealed partial class Network
{
    /// <summary>
    /// Milliseconds that both threads together get to end by themselves when the disconnect mode
    /// isn't WithExpectation.
    /// </summary>
    private const int ForcedStopDelay = 40;

    /// <summary>
    /// Starts to connect. Failures come back in the result, whose owner also limits the time. The
    /// name of a host is looked up on the calling thread.
    /// </summary>
    public INetworkConnectionAsyncResult ConnectBegin(string hostNameOrAddress, int port)
    {
        CheckDisposed();
        CheckThread();
        networkInfo = null;
        Version++;
        var result = new NetworkConnectionAsyncResult();
        // An open or half-open connection is left untouched; it has to be disconnected before
        // another attempt.
        if (state != NetworkState.None)
        {
            SCDebug.Error(prefix + "::Connection is not possible because the network is busy",
                new ClientEventPairList(0) { { CEParamNameS.State, state } });
            result.Complete(SocketErrorFailed);
            return result;
        }

        try
        {
            // May throw before any field of the connection is set, so a failed look-up leaves no
            // socket behind.
            var endPoint = new IPEndPoint(Resolve(hostNameOrAddress), port);
            if (!IPAddress.IsLoopback(endPoint.Address))
                SCDebug.Warning(prefix + "::The server is on another machine, and the protocol's ciphers don't keep secrets on the way");
            Socket client;
            lock (connectionLock)
            {
                state = NetworkState.Connecting;
                address = new NetworkAddress(endPoint.Address.ToString(), port);
                client = new Socket(endPoint.AddressFamily, SocketType.Stream, ProtocolType.Tcp)
                {
                    NoDelay = true,
                    // A window that shrinks later makes the server wait with pieces that don't fit any more.
                    ReceiveBufferSize = NetworkSettings.SocketReceiveBufferSize,
                    SendBufferSize = NetworkSettings.SocketSendBufferSize,
                };
                tcpClient = client;
                // Stored before ConnectAsync starts, because IsCurrent compares against it and
                // would otherwise take the new attempt for one given up.
                connectionAsyncResult = result;
            }
            // The task can be dropped because ConnectAsync catches its own exceptions and reports
            // through the result.
            _ = ConnectAsync(client, endPoint, result);
        }
        catch (SocketException e)
        {
            LogConnectFailure(e, hostNameOrAddress + ":" + port);
            // Needed when Resolve has failed: the result isn't stored yet, and ClearConnection
            // completes only a stored one.
            result.Complete((int)e.SocketErrorCode);
            ClearConnection((int)e.SocketErrorCode);
        }
        catch (Exception e)
        {
            SCDebug.Exception(prefix + "::Server connection could not be established with exception", e);
            result.Complete(SocketErrorFailed);
            ClearConnection(SocketErrorAborted);
        }
        return result;
    }

    /// <summary>
    /// Closes the connection and keeps what a restored session needs. It may block: up to the greater
    /// socket time-out when it waits for the threads, else until they have finished the message in hand.
    /// </summary>
    public void Disconnect(NetworkDisconnectMode disconnectMode)
    {
        SCDebug.Info(prefix + "::Break the connection with the server (disconnectMode=" + disconnectMode + ")...");
        Version++;
        NetworkState oldState;
        Receiver? oldReceiver;
        Sender? oldSender;
        NetworkConnectionAsyncResult? oldResult;
        // Takes the parts away in one step. A connect that finishes after this finds its result
        // gone, and StartThreads refuses to start.
        lock (connectionLock)
        {
            (oldState, state) = (state, NetworkState.Stopping);
            (oldReceiver, receiver) = (receiver, null);
            (oldSender, sender) = (sender, null);
            (oldResult, connectionAsyncResult) = (connectionAsyncResult, null);
        }
        // Completed outside the lock, so whatever it sets off doesn't run while the lock is held.
        oldResult?.Complete(SocketErrorDisconnected);

        try
        {
            CheckDisposed();
            CheckThread();
            // An attempt that is still connecting has no threads to stop; closing its socket in
            // ClearConnection is enough.
            if (oldReceiver != null && oldSender != null && oldState == NetworkState.Worked)
            {
                StopThreads(oldReceiver, oldSender, disconnectMode);
                // Reached even after a failed stop, since StopThreads logs its exceptions instead
                // of passing them on.
                senderMessageQueue.SessionBroken(SendMessageAsyncResultStatus.ConnectionError);
            }
        }
        finally
        {
            ClearConnection(SocketErrorDisconnected);
        }
    }

    /// <summary>Closes the connection for good and forgets everything, without a word to those who wait.</summary>
    public void Dispose()
    {
        CheckThread();
        if (isDisposed)
            return;
        SCDebug.Debug(prefix + "::Dispose network...");
        // Set before the threads are aborted: from here IsCurrent is false, so a connect still
        // under way can't start new ones.
        isDisposed = true;
        networkInfo = null;
        Version++;
        Receiver? oldReceiver;
        Sender? oldSender;
        // A pending connection result stays in its field for ClearConnection, which completes it
        // with SocketErrorDisposed.
        lock (connectionLock)
        {
            (oldReceiver, receiver) = (receiver, null);
            (oldSender, sender) = (sender, null);
        }

        try
        {
            // Unlike Disconnect, this doesn't join the threads after the abort.
            oldReceiver?.Abort();
            oldSender?.Abort();
            senderMessageQueue.SessionBroken(SendMessageAsyncResultStatus.ConnectionError);
            receiverMessageQueue.Clear();
            senderMessageQueue.Clear();
        }
        finally
        {
            ClearConnection(SocketErrorDisposed);
        }
        // Goes through the field because the MessageDispatcher property throws once the object is
        // disposed.
        messageDispatcher.Clear();
        SerializationManager.Clear();
    }

    private IPAddress Resolve(string hostNameOrAddress)
    {
        // Answered without a look-up, and with the IPv4 loopback address.
        if (hostNameOrAddress.Equals("localhost", StringComparison.OrdinalIgnoreCase))
            return IPAddress.Loopback;
        if (IPAddress.TryParse(hostNameOrAddress, out var literal))
            return literal;

        IPAddress[] addresses;
        try
        {
            addresses = Dns.GetHostAddresses(hostNameOrAddress);
        }
        catch (Exception e) when (e is not SocketException { SocketErrorCode: SocketError.HostNotFound })
        {
            // HostNotFound isn't caught here, so it reaches ConnectBegin as a SocketException and
            // the result carries its own code. Other look-up failures get wrapped and end as
            // SocketErrorFailed, -999.
            throw new NetworkException(prefix + "::IP address is invalid", DescribeHost(hostNameOrAddress), e);
        }
        if (addresses.Length == 0)
            throw new NetworkException(prefix + "::Unable to resolve host", DescribeHost(hostNameOrAddress));
        SCDebug.Debug(prefix + "::Host name to ip addresses=" + ClientArrayUtils.ToString(addresses));
        SCDebug.Debug(prefix + "::Use ip address=" + addresses[0]);
        // Only the first address is tried. Its family also decides the family of the socket.
        return addresses[0];
    }

    private async Task ConnectAsync(Socket client, IPEndPoint endPoint, NetworkConnectionAsyncResult result)
    {
        int errorCode;
        try
        {
            // ForceYielding makes the method continue on the thread pool even if the connect
            // succeeds at once, so StartThreads doesn't run inside ConnectBegin.
            await client.ConnectAsync(endPoint).ConfigureAwait(ConfigureAwaitOptions.ForceYielding);
            // False means that the attempt was given up, and then whoever took the result away
            // completes it.
            if (StartThreads(client, result))
                result.Complete((int)SocketError.Success);
            return;
        }
        catch (SocketException e)
        {
            // Disconnect and Dispose close the socket under a running connect, which makes it
            // throw. That is no failure worth a log entry.
            if (!IsCurrent(result))
                return;
            LogConnectFailure(e, address.ToStringAddressNullable());
            errorCode = (int)e.SocketErrorCode;
        }
        catch (Exception e)
        {
            if (!IsCurrent(result))
                return;
            SCDebug.Exception(prefix + "::Server connection could not be established with exception", e);
            errorCode = SocketErrorException;
        }

        try
        {
            // Passes its own result along because a Disconnect and a new ConnectBegin may have
            // come since the IsCurrent check; the newer attempt must survive.
            ClearConnection(errorCode, result);
        }
        catch (Exception e)
        {
            // Nobody awaits this task, so an exception from closing the socket would go unnoticed
            // if it weren't logged here.
            SCDebug.Exception(e);
        }
    }

    /// <summary>An attempt that was given up or disposed of has nothing more to say.</summary>
    private bool IsCurrent(NetworkConnectionAsyncResult result) => !isDisposed && connectionAsyncResult == result;

    private bool StartThreads(Socket client, NetworkConnectionAsyncResult result)
    {
        lock (connectionLock)
        {
            // Checked under the same lock that publishes the threads, so Disconnect finds either
            // no threads or both.
            if (!IsCurrent(result) || state != NetworkState.Connecting)
                return false;

            client.ReceiveTimeout = Settings.ReadTimeout;
            client.SendTimeout = Settings.WriteTimeout;
            var connected = new NetworkSocket(client);
            var newReceiver = new Receiver(this, connected, receiverMessageQueue, senderMessageQueue, SerializationManager);
            var newSender = new Sender(this, connected, receiverMessageQueue, senderMessageQueue, SerializationManager);
            SCDebug.Info(prefix + "::Connection was established (remoteEndPoint=" + client.RemoteEndPoint +
                ", localEndPoint=" + client.LocalEndPoint + ", addressFamily=" + client.AddressFamily +
                ", protocolType=" + client.ProtocolType + ")");

            networkInfo = null;
            // All fields are in place before the threads start, so that they meet a complete
            // connection when they turn to the Network.
            socket = connected;
            receiver = newReceiver;
            sender = newSender;
            state = NetworkState.Worked;
            newReceiver.Start();
            newSender.Start();
            // The attempt is settled, so a later ClearConnection has nothing to complete.
            // ConnectAsync reports the success once the lock is released.
            connectionAsyncResult = null;
            return true;
        }
    }

    private void StopThreads(Receiver oldReceiver, Sender oldSender, NetworkDisconnectMode disconnectMode)
    {
        bool isExpected = disconnectMode == NetworkDisconnectMode.WithExpectation;
        try
        {
            oldSender.Stop(disconnectMode);
            oldReceiver.Stop();
            // With read and write time-outs of 10000 and 5000, an expected stop waits up to 10000
            // ms, a forced one 40 ms.
            int patience = isExpected ? Math.Max(Settings.ReadTimeout, Settings.WriteTimeout) : ForcedStopDelay;
            if (!WaitForThreads(oldReceiver, oldSender, patience))
            {
                Abort(oldSender, "Sending", isExpected);
                Abort(oldReceiver, "Receiving", isExpected);
                if (!WaitForAbortedThreads(oldReceiver, oldSender))
                {
                    SCDebug.Error(prefix + "::Threads are still working (receiver.IsRunning=" + oldReceiver.IsRunning +
                        ", sender.IsRunning=" + oldSender.IsRunning + ")", prefix + "::Threads are still working");
                    // In the next connection they would break its session and hand over messages a second time.
                    oldSender.Join(Timeout.InfiniteTimeSpan);
                    oldReceiver.Join(Timeout.InfiniteTimeSpan);
                }
                if (isExpected)
                    LogAborted(oldReceiver.Exception, oldSender.Exception);
            }
            // Both threads have ended by now, so the receiver can't add another message behind
            // this clean-up.
            receiverMessageQueue.DeleteNotEnumeratedMessages();
        }
        catch (Exception e)
        {
            SCDebug.Exception(prefix + "::Disconnecting completed with exception", e);
        }
    }

    private static bool WaitForThreads(Receiver oldReceiver, Sender oldSender, int milliseconds)
    {
        // One deadline for both threads: if the sender takes 70 of 100 ms, the receiver gets the
        // remaining 30. Math.Max matters, since an overrun of 1 ms would give -1 ms, which is
        // Timeout.InfiniteTimeSpan.
        long end = Utils.GetMilliTicks() + milliseconds;
        return oldSender.Join(TimeSpan.FromMilliseconds(milliseconds)) &&
            oldReceiver.Join(TimeSpan.FromMilliseconds(Math.Max(0, end - Utils.GetMilliTicks())));
    }

    /// <summary>By the game's clock. That of a test stands still meanwhile, so a busy machine has all the time that it needs.</summary>
    private static bool WaitForAbortedThreads(Receiver oldReceiver, Sender oldSender)
    {
        const int Glance = 50;
        // Waits in slices of 50 ms and asks the clock again after each, so the limit may be
        // overrun by about one slice.
        for (long end = Utils.GetMilliTicks() + NetworkSettings.SocketAbortingTimeout; Utils.GetMilliTicks() < end;)
        {
            if (WaitForThreads(oldReceiver, oldSender, Glance))
                return true;
        }
        return false;
    }

    private void Abort(NetworkThread thread, string work, bool isUnexpected)
    {
        if (!thread.IsRunning)
            return;
        // Logged only after an expected stop; a forced one gives so little time that an abort is
        // normal.
        if (isUnexpected)
            SCDebug.Error(prefix + "::" + work + " thread has not been stopped, but it will be aborted forcibly",
                new ClientEventPairList(0) { { CEParamNameS.State, thread.StateName } });
        thread.Abort();
    }

    private void LogAborted(Exception? receiverException, Exception? senderException)
    {
        if (receiverException == null && senderException == null)
            return;
        string message = prefix + "::Result of aborting threads";
        SCDebug.Error(message + ":\nreceiverException=" + receiverException.ToStringNullable() +
            "\nsenderException=" + senderException.ToStringNullable(), message);
    }

    /// <param name="attempt">The attempt that has failed; a newer one stays.</param>
    private void ClearConnection(int errorCode, NetworkConnectionAsyncResult? attempt = null)
    {
        SCDebug.Debug(prefix + "::Close connection");
        NetworkConnectionAsyncResult? pending;
        Socket? client;
        lock (connectionLock)
        {
            // Without an attempt the connection is cleared whatever it is. With one, the
            // comparison has to be made under the lock, or a newer attempt could slip in behind
            // it.
            if (attempt != null && connectionAsyncResult != attempt)
                return;
            state = NetworkState.None;
            address = null;
            networkInfo = null;
            receiver = null;
            sender = null;
            socket = null;
            (pending, connectionAsyncResult) = (connectionAsyncResult, null);
            (client, tcpClient) = (tcpClient, null);
        }
        // Comes before the socket is closed, so the owner hears of the end even if closing throws.
        // The field was emptied under the lock, so a second call finds nothing to complete.
        pending?.Complete(errorCode);
        try
        {
            client?.Close();
        }
        catch (Exception e)
        {
            throw new NetworkException(prefix + "::An exception occurred while closing the connection", e);
        }
    }

    private void LogConnectFailure(SocketException exception, string target)
    {
        string messageShort = prefix + "::Server connection could not be established";
        string message = messageShort + " (address=" + target + ", socketError=" + exception.SocketErrorCode +
            " (" + (int)exception.SocketErrorCode + "))";
        // Network trouble such as ConnectionRefused is only a warning; a code outside that group,
        // such as AccessDenied, is logged with its exception.
        if (GetNetworkEventType((int)exception.SocketErrorCode) == NetworkEventType.ConnectionError)
            SCDebug.Warning(message);
        else
            SCDebug.Exception(message, messageShort, exception);
    }

    private static ClientEventPairList DescribeHost(string hostNameOrAddress) =>
        new(0) { { CEParamNameS.HostNameOrAddress, hostNameOrAddress } };
}
