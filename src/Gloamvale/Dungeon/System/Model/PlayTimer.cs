namespace InGame;

/// <summary>How long a run has been played. Neither a changed clock nor fast mode rates anybody better.</summary>
public sealed class PlayTimer
{
    private double _startTime;
    private double _elapsedSeconds;
    private bool _isStarted;
    private bool _isPaused;

    public PlayTimer(int initialTotalSeconds = 0) => _elapsedSeconds = initialTotalSeconds;

    public TimeSpan ElapsedTime => _isStarted ? TimeSpan.FromSeconds(Elapsed) : TimeSpan.Zero;

    public int ElapsedSeconds => (int)ElapsedTime.TotalSeconds;

    private double Elapsed => _isPaused ? _elapsedSeconds : _elapsedSeconds + Time.RealTime - _startTime;

    public void Reset()
    {
        _isStarted = false;
        _isPaused = false;
        _elapsedSeconds = 0;
    }

    public void Start()
    {
        if (!_isStarted)
        {
            _isStarted = true;
            _startTime = Time.RealTime;
        }
    }

    public void Stop()
    {
        if (_isStarted)
        {
            _elapsedSeconds = Elapsed;
            _isStarted = false;
            _isPaused = false;
        }
    }

    public void Pause()
    {
        if (_isStarted && !_isPaused)
        {
            _elapsedSeconds = Elapsed;
            _isPaused = true;
        }
    }

    public void Continue()
    {
        if (_isStarted && _isPaused)
        {
            _isPaused = false;
            _startTime = Time.RealTime;
        }
    }
}
