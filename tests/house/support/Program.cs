/*
 * Plays until killed when given that argument and a folder; In loops forever, so otherwise a house
 * runs.
 */
using Salon.GameServer;
using Salon.GameServer.Tests;

if (args is [PlayUntilKilled.Argument, var folder])
    PlayUntilKilled.In(folder);
return await HouseProgram.Run(args, CoinRooms.All(), new Passwords(rounds: 1));
