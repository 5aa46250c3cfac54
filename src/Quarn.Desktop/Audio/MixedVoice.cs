namespace Quarn.Desktop;

internal sealed class MixedVoice : ISoundVoice
{
    private readonly Lock _lock;
    private readonly SoundClip _clip;
    private readonly bool _isLooped;
    private readonly ISoundReader _reader;
    private readonly float _step;
    private readonly float[] _block;
    private int _blockStart;
    private int _blockEnd;
    private (float Left, float Right) _former;
    private (float Left, float Right) _next;
    private float _share = 1;
    private float _gain;
    private float _volume;
    private bool _isStopped;
    private bool _isAtEnd;

    public MixedVoice(Lock mixerLock, SoundClip clip, float volume, bool isLooped, int sampleRate)
    {
        _lock = mixerLock;
        _clip = clip;
        _isLooped = isLooped;
        _reader = clip.Open();
        _step = (float)clip.SampleRate / sampleRate;
        _block = new float[1024 * clip.Channels];
        _gain = _volume = volume;
    }

    public float Volume
    {
        set
        {
            lock (_lock)
            {
                _volume = value;
            }
        }
    }

    public float Time
    {
        get
        {
            lock (_lock)
            {
                var ahead = (_blockEnd - _blockStart) / _clip.Channels;
                return _isAtEnd || _isStopped ? 0 : (float)Math.Max(_reader.Position - ahead, 0) / _clip.SampleRate;
            }
        }

        set
        {
            lock (_lock)
            {
                if (!_isAtEnd && !_isStopped)
                {
                    _reader.Position = Math.Clamp((int)(value * _clip.SampleRate), 0, _clip.Samples);
                    _blockStart = _blockEnd = 0;
                }
            }
        }
    }

    public bool IsPlaying
    {
        get
        {
            lock (_lock)
            {
                return !_isAtEnd && !_isStopped;
            }
        }
    }

    public void Stop()
    {
        lock (_lock)
        {
            _isStopped = true;
        }
    }

    /// <summary>Adds the next samples; false when there will be no more. Called with the mixer's lock held.</summary>
    public bool Add(Span<float> buffer)
    {
        // Sudden changes of loudness click, so each buffer slides from the old one to the new one.
        var change = ((_isStopped ? 0 : _volume) - _gain) / (buffer.Length / 2);
        for (var i = 0; i < buffer.Length && !_isAtEnd; i += 2)
        {
            for (; _share >= 1 && !_isAtEnd; _share--)
            {
                _former = _next;
                _isAtEnd = !TryRead(out _next);
            }

            _gain += change;
            buffer[i] += (_former.Left + ((_next.Left - _former.Left) * _share)) * _gain;
            buffer[i + 1] += (_former.Right + ((_next.Right - _former.Right) * _share)) * _gain;
            _share += _step;
        }

        if (_isAtEnd || _isStopped)
        {
            _reader.Dispose();
            return false;
        }

        return true;
    }

    private bool TryRead(out (float Left, float Right) sample)
    {
        if (_blockStart == _blockEnd && !FillBlock())
        {
            sample = default;
            return false;
        }

        sample = (_block[_blockStart], _block[_blockStart + _clip.Channels - 1]);
        _blockStart += _clip.Channels;
        return true;
    }

    private bool FillBlock()
    {
        _blockStart = 0;
        _blockEnd = _reader.Read(_block);
        if (_blockEnd == 0 && _isLooped)
        {
            _reader.Position = 0;
            _blockEnd = _reader.Read(_block);
        }

        return _blockEnd > 0;
    }
}
