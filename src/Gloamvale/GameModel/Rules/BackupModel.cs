using Pelvane.Gloamvale.Game;

namespace Pelvane.Gloamvale;

/// <summary>Puts the player's whole progress into one block, and back.</summary>
public sealed class BackupModel : ChildModelBase
{
    public int TotalDungeonPlayTimeSeconds => Repository.TotalDungeonPlayTimeSeconds.Item;

    public BackupSerializer BackupSerializer => field ??= new(Parent.Serializer, Parent.Cipher);

    private RankingStorage RankingStorage => Parent.DungeonModel.RankingStorage;

    private DungeonReplayStorage ReplayStorage => Parent.DungeonModel.DungeonReplayStorage;

    /// <summary>The progress as it is now, with the replays of all remembered runs.</summary>
    public Backup GetBackup()
    {
        var ranking = RankingStorage.ReadRanking();
        var prefixes = ranking?.Results.Select(result => result.ReplayDataFileNamePrefix) ?? [];
        return new(
            Repository.ToSyncResult(),
            ranking,
            [.. from prefix in prefixes let replay = ReplayStorage.Read(prefix) where replay is not null select new BackupReplayData(prefix, replay)],
            DateTimeOffset.Now);
    }

    public byte[] Serialize(Backup backup) => BackupSerializer.Serialize(backup);

    /// <inheritdoc cref="BackupSerializer.Deserialize" path="/exception"/>
    public Backup? Deserialize(byte[] data) => BackupSerializer.Deserialize(data);

    /// <summary>Replaces the player's progress. Whatever fails, the present one stays whole.</summary>
    public void ResetFromBackup(Backup backup)
    {
        if (backup.SyncResult is not { } snapshot)
        {
            throw new InvalidDataException("The backup holds no progress, so there is nothing to go back to.");
        }

        var ranking = RankingStorage.ReadRanking();
        try
        {
            // The program may be killed in between. Replays that belong to no result do no harm.
            Parent.GameStorage.WriteAtOnce(() => SaveReplays(backup.ReplayData ?? []));
            Parent.ResetSyncResult(snapshot, () => RankingStorage.ResetRanking(backup.Ranking));
        }
        catch
        {
            Parent.SaveSyncResult();
            RankingStorage.ResetRanking(ranking);
            throw;
        }
    }

    private void SaveReplays(BackupReplayData[] replays)
    {
        foreach (var replay in replays)
        {
            // Anything else could name a file elsewhere.
            if (replay.FileNamePrefix is { Length: 14 } prefix && prefix.All(char.IsAsciiDigit))
            {
                ReplayStorage.Save(prefix, replay.DungeonReplayData);
            }
        }
    }
}
