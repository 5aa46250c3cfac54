namespace Pelvane.Gloamvale;

/// <summary>What an expedition has brought home, with the story scene of a reward that comes only once.</summary>
public sealed record ExpeditionResult(Item Reward, int? DramaId, ExpeditionCharacter Character, ExpeditionMaster ExpeditionMaster);
