namespace TaskLibrary.Channels;

public static class BufferedDistributionExtensions
{
    /// <summary>Announces a row of messages of one type now, and its end when the result is disposed.</summary>
    public static BufferedDistributionScope<TMessage> BeginBufferedDistributionScope<TMessage>(this ISystemMessageReceiver r) =>
        new(r);

    public readonly struct BufferedDistributionScope<TMessage> : IDisposable
    {
        private readonly ISystemMessageReceiver _r;

        public BufferedDistributionScope(ISystemMessageReceiver r)
        {
            _r = r;
            r.ReceiveSystemMessage(BeginBufferedDistribution.GetInstance<TMessage>());
        }

        public void Dispose() => _r.ReceiveSystemMessage(EndBufferedDistribution.GetInstance<TMessage>());
    }
}
