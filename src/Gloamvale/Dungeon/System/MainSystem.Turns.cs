namespace InGame;

/// <content>One turn after the other.</content>
public sealed partial class MainSystem
{
    public void ChangeGameState(GameState next) =>
        throw new NotImplementedException();

    /// <summary>The start of a turn, after everybody has got his acts.</summary>
    public void SysTurnStartInternal(bool isReplayRecording) =>
        throw new NotImplementedException();

    /// <summary>Whether the turn counts; a hasty player acts twice in one.</summary>
    public bool IsElapseTurn() =>
        throw new NotImplementedException();

    /// <summary>Lets the time bombs explode that are due; false when there are none.</summary>
    public bool PutCountdownEventIf() =>
        throw new NotImplementedException();

    public void AddAct(Act act) =>
        throw new NotImplementedException();

    /// <summary>Calls the job at each turn's end, with the floor's turn count, until it answers true.</summary>
    public void ReserveJob(Func<int, bool> job) =>
        throw new NotImplementedException();

    public void OnPlayerActFinished() =>
        throw new NotImplementedException();
}
