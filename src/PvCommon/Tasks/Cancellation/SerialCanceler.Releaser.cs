namespace GeneratedCommon.Tasks;

public sealed partial class SerialCanceler
{
    /// <summary>One scope of a <see cref="SerialCanceler"/>; disposing it leaves the scope.</summary>
    public struct Releaser : IDisposable
    {
        private readonly SerialCanceler _canceler;
        private CancellationTokenSource? _source;

        internal Releaser(SerialCanceler canceler, CancellationTokenSource source)
        {
            _canceler = canceler;
            _source = source;
        }

        /// <summary>The scope's token; an already cancelled one when the scope is over.</summary>
        public readonly CancellationToken Token => CancellationExtensions.TokenOrCanceled(_source);

        public void Dispose()
        {
            if (_source is { } source)
            {
                _canceler.LeaveIf(source);
            }

            _source = null;
        }
    }
}
