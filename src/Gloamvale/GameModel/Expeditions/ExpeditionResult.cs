namespace Pelvane.Gloamvale;

/// <summary>What an expedition has brought home.</summary>
/// <param name="DramaId">The story scene of a reward that comes only once.</param>
public sealed record ExpeditionResult(Item Reward, int? DramaId, ExpeditionCharacter Character, ExpeditionMaster ExpeditionMaster);
